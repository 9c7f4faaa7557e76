import type { Area } from '../Area';

export const enterGame: Area<'enterGame'> = {
  enterGame: 'आपकी किस्मत चमकने वाली है...',
  menuView: {
    refresh: 'रिफ्रेश',
    outTo: 'बाहर जाएँ',
    collection: 'पसंदीदा',
    shouldQuit: 'क्या आप बाहर जाना चाहते हैं?',
    exit: 'बाहर जाएँ',
    screen: 'स्क्रीन घुमाएँ',
    quit: 'बाहर जाएँ',
  },
  gameRatioTip: {
    tip: 'सूचना',
    content: 'इस गेम में आपकी करेंसी एक्सचेंज रेट पर बदली जाएगी',
    enter: 'ठीक है',
    cancel: 'बाहर जाएँ',
  },
  gameAmountTip: {
    title: 'गेम में ट्रांसफर की रकम',
    subTitle: 'ट्रांसफर करें',
    amountPlaceholder: 'कृपया रकम दर्ज करें',
  },
};
