import { settings } from '@/platform/settings';
import type { Area } from '../Area';

export const settingPage: Area<'settingPage'> = {
  setUp: 'Settings',
  aboutUs: 'About Us',
  registrationTerms: 'Terms & Conditions',
  logOut: 'Logout',
  knocks: 'Lock screen gestures',
  voice: 'Sound',
  push: 'Push',
  checkVersion: 'Version check',
  alreadyNew: 'Already the latest version',
  findNewUseVersion: 'New versions available',
  durnavoAboutUs: 'ABOUT DURNAVO',
  durnavoContent1:
    'DURNAVO is a large online entertainment site that players love. From live casino and slots to lottery, card games, fishing, sports and e-sports, you will find it all here.',
  durnavoContent2:
    'DURNAVO works with well-known game providers to bring you quality games, and follows the gaming rules of the jurisdiction that licenses us, so that every game is fair.',
  durnavoContent3:
    'DURNAVO puts its members first. We do business honestly, take care over every detail of our service, and aim to give you a safe, simple and enjoyable place to play.',
  durnavoVerify: settings.licenceEn,
};
