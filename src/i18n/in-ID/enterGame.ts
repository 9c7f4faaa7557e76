import type { Area } from '../Area';

export const enterGame: Area<'enterGame'> = {
  enterGame: 'Sedang mengumpulkan keberuntungan untuk Anda',
  menuView: {
    refresh: 'Refresh',
    outTo: 'Keluar',
    collection: 'Favorit',
    shouldQuit: 'Yakin ingin keluar?',
    exit: 'Keluar',
    screen: 'Putar layar',
    quit: 'Keluar',
  },
  gameRatioTip: {
    tip: 'TIPS',
    content: 'Game ini akan mengonversi mata uang',
    enter: 'OK',
    cancel: 'Keluar',
  },
  gameAmountTip: {
    title: 'Transfer ke game',
    subTitle: 'Transfer',
    amountPlaceholder: 'Silakan masukkan jumlah',
  },
};
