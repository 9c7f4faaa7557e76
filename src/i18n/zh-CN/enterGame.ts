/**
 * Holds the Simplified Chinese texts around a running game: its menu, the notice on currency
 * conversion and the transfer of an amount.
 */
export const enterGame = {
  enterGame: '老板，好运收集中',
  menuView: {
    refresh: '刷新',
    outTo: '退出',
    collection: '收藏',
    shouldQuit: '是否要退出呢?',
    exit: '退出',
    screen: '转屏',
    quit: '退出',
  },
  gameRatioTip: {
    tip: '提示',
    content: '此游戏会转换汇率',
    enter: '确认',
    cancel: '离开',
  },
  gameAmountTip: {
    title: '转入三方金额',
    subTitle: '转入',
    amountPlaceholder: '请输入金额',
  },
};
