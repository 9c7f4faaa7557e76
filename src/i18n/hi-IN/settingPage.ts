import type { Area } from '../Area';

export const settingPage: Area<'settingPage'> = {
  setUp: 'सेटिंग्स',
  aboutUs: 'हमारे बारे में',
  registrationTerms: 'रजिस्ट्रेशन की शर्तें',
  logOut: 'लॉग आउट करें',
  knocks: 'गेस्चर लॉक',
  voice: 'आवाज़',
  push: 'नोटिफिकेशन',
  checkVersion: 'वर्शन की जाँच',
  alreadyNew: 'यह नया वर्श़न है',
  findNewUseVersion: 'नया वर्श़न उपलब्ध है',
};
