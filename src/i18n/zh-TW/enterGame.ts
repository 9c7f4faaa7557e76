/**
 * Holds the Traditional Chinese texts around a running game: its menu, the notice on currency
 * conversion and the transfer of an amount.
 */
export const enterGame = {
  enterGame: '老闆，好運收集中',
  menuView: {
    refresh: '重新整理',
    outTo: '退出',
    collection: '收藏',
    shouldQuit: '是否要退出呢?',
    exit: '退出',
    screen: '旋轉',
    quit: '退出',
  },
  gameRatioTip: {
    tip: '提示',
    content: '此遊戲會轉換匯率',
    enter: '確認',
    cancel: '離開',
  },
  gameAmountTip: {
    title: '轉入三方金額',
    subTitle: '轉入',
    amountPlaceholder: '請輸入金額',
  },
};
