import type { Area } from '../Area';

export const enterGame: Area<'enterGame'> = {
  enterGame: 'Boss,good luck gathering...',
  menuView: {
    refresh: 'refresh',
    outTo: 'Exit',
    collection: 'Favorite',
    shouldQuit: 'Are you sure to exit?',
    exit: 'Exit',
    screen: 'Turn screen',
    quit: 'Exit',
  },
  gameRatioTip: {
    tip: 'TIPS',
    content: 'This game involves currency conversion.',
    enter: 'Confirm',
    cancel: 'Exit',
  },
  gameAmountTip: {
    title: 'Transfer to third-party amount',
    subTitle: 'Transfer in',
    amountPlaceholder: 'Please enter the amount',
  },
};
