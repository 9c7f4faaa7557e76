/**
 * Holds the Japanese wording for entering a game, its menu and its currency and transfer dialogs;
 * exit and quit read alike but stay separate keys.
 */
export const enterGame = {
  enterGame: 'ボス、幸運を集めているところです',
  menuView: {
    refresh: '更新',
    outTo: '退出',
    collection: 'お気に入り',
    shouldQuit: '終了しますか？',
    exit: '終了',
    screen: '画面回転',
    quit: '終了',
  },
  gameRatioTip: {
    tip: 'お知らせ',
    content: 'このゲームでは通貨が換算されます',
    enter: '確認',
    cancel: '戻る',
  },
  gameAmountTip: {
    title: 'ゲームへの送金額',
    subTitle: '送金',
    amountPlaceholder: '金額を入力してください',
  },
};
