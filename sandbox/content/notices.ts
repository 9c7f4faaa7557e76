/*
 * Makes up a member's past notices from a fixed set of kinds, and one more that arrives later. The
 * past ones go through the kinds in turn, newest first, and step back in time from the moment of
 * the call. Kinds that carry bet lines get them as a detail table, dated relative to their notice.
 * Ids come from the caller, who must keep them unique.
 */
import type { Notice, RebateLine, Texts } from '../state/Mailbox.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

interface Kind {
  title: Texts;
  content: Texts;
  /**
   * Set on the same two kinds that have `lines`, the rebate and its later correction. Keep the two
   * together when adding a kind, and keep the spelling of the values, which are passed on as they
   * stand.
   */
  eventType?: string;
  /** Bet lines: provider, kind of game, valid bets, rebate. */
  lines?: [apiId: string, gameType: Texts, bets: number, rebate: number][];
}

const LIVE: Texts = ['真人', 'Live'];
const SLOTS: Texts = ['电子', 'Slots'];
const FISHING: Texts = ['捕鱼', 'Fishing'];

/**
 * The order decides what a member sees first: the first three kinds are the unread ones. The
 * rebates in the lines are written out, not calculated, so a changed bet needs its rebate changed
 * by hand: 64 on 12,800 is 0.5%.
 */
const KINDS: Kind[] = [
  {
    title: ['您的返水已派发', 'Your rebate has been paid'],
    content: [
      '尊敬的会员，您昨日的有效投注返水已存入钱包，明细如下。祝您游戏愉快！',
      'The rebate on your valid bets of yesterday is in your wallet. These are the bets it was paid for.',
    ],
    eventType: 'RETURN_RABBET_SUCCESS',
    lines: [
      ['11', LIVE, 12_800, 64],
      ['22', SLOTS, 3560.5, 28.48],
      ['61', FISHING, 920, 4.6],
    ],
  },
  {
    title: ['提款已到账', 'Your withdrawal has been paid'],
    content: [
      '您申请的提款已汇入尾号 8088 的银行卡。如 30 分钟内仍未查到，请联系在线客服。',
      'Your withdrawal was sent to the card ending in 8088. If it is not there after 30 minutes, please ask customer service.',
    ],
  },
  {
    title: ['新设备登录提醒', 'Signed in on a new device'],
    content: [
      '您的账号在一台新设备上登录。如果不是您本人操作，请立即修改登录密码，并在安全中心开启手势密码。\n\n客服不会向您索要密码或验证码。',
      'Your account was used on a new device. If that was not you, change your password at once and set a gesture lock in the security centre.\n\nOur staff never ask for passwords or codes.',
    ],
  },
  {
    title: ['存款成功', 'Deposit received'],
    content: [
      '您的存款已入账，可在“交易记录”中查看明细。感谢您的支持。',
      'Your deposit has arrived. You will find it among your transaction records.',
    ],
  },
  {
    title: ['返水差额补发通知', 'A difference in your rebate'],
    content: [
      '因平台结算延迟，上周部分注单未计入返水，现已补发，明细如下。给您带来不便，敬请谅解。',
      'Some bets of last week were settled late and left out of your rebate. The difference has been paid. We are sorry for the trouble.',
    ],
    eventType: 'RETURN_RABBET_DIFFERENCE',
    lines: [['21', SLOTS, 1500, 7.5]],
  },
  {
    title: ['恭喜升级 VIP1', 'Welcome to VIP1'],
    content: [
      '您已达到 VIP1 等级，升级礼金与每周礼金均可在 VIP 页面领取。\n\n每周一 00:00 更新领取资格，逾期未领不予补发。',
      'You have reached VIP1. Its gifts can be claimed on the VIP page.\n\nThey are renewed every Monday at 00:00 and cannot be claimed later.',
    ],
  },
  {
    title: ['提款申请未通过', 'Your withdrawal was refused'],
    content: [
      '您的提款申请未通过审核：开户姓名与注册姓名不一致。款项已退回钱包，请更正银行卡信息后重新申请。',
      'The name on your bank card is not the one you registered with. The money is back in your wallet; please correct the card and ask again.',
    ],
  },
  {
    title: [
      '百家乐周榜开赛，总奖金一百万元，前五百名均有奖励',
      'Weekly baccarat race: one million in prizes for the first five hundred',
    ],
    content: [
      '即日起至周日 24:00，真人百家乐有效投注自动计入周榜。\n\n第 1 名：188,888 元\n第 2 至 10 名：18,888 元\n第 11 至 100 名：1,888 元\n第 101 至 500 名：188 元\n\n奖金于次周一 18:00 前派发，一倍流水即可提款。',
      'Until Sunday, 24:00, your valid bets at live baccarat count for the weekly race.\n\n1st: 188,888\n2nd to 10th: 18,888\n11th to 100th: 1,888\n101st to 500th: 188\n\nPrizes are paid by Monday, 18:00, and must be bet once before a withdrawal.',
    ],
  },
  {
    title: ['优惠申请已通过', 'Your promotion was approved'],
    content: [
      '您申请的“数字币充值 笔笔加赠 2%”已通过审核，彩金已存入钱包。',
      'The 2% bonus on your coin deposit was approved and is in your wallet.',
    ],
  },
  {
    title: ['系统升级通知', 'The site is being improved'],
    content: [
      '为提供更稳定的服务，网站将于本周四 05:00 至 06:00 升级，期间可能短暂无法登录。',
      'On Thursday between 05:00 and 06:00 you may be unable to sign in for a few minutes.',
    ],
  },
];

/**
 * With ten kinds, each appears three times. Together with the two-day step this also sets how far
 * back the notices reach, so a higher count makes the history longer, not denser.
 */
const COUNT = 30;
const UNREAD = 3;

/**
 * Bets must be settled before the notice that pays for them, so the first line lies two hours
 * before it and each further line one hour more: three lines give 2, 3 and 4 hours. A kind without
 * lines yields undefined, not an empty list.
 */
const rebateLines = ({ lines }: Kind, at: number): RebateLine[] | undefined =>
  lines?.map(([apiId, gameType, effectiveTransaction, rakeback], index) => ({
    apiId,
    gameType,
    settleTime: at - (index + 2) * HOUR,
    effectiveTransaction,
    rakeback,
  }));

/** Two months of notices. */
export const pastNotices = (nextId: () => number): Notice[] =>
  Array.from({ length: COUNT }, (_, index) => {
    // Starts over after the last kind: notices 0, 10 and 20 are all the daily rebate. They share
    // the same title and content arrays, so these must not be changed in place.
    const kind = KINDS[index % KINDS.length] as Kind;
    // The newest is one hour old and each further one two days older, which puts the last, number
    // 29, 58 days and one hour back.
    const at = Date.now() - HOUR - index * 2 * DAY;
    const { title, content, eventType } = kind;
    return {
      id: nextId(),
      at,
      title,
      content,
      eventType,
      detail: rebateLines(kind, at),
      isRead: index >= UNREAD,
    };
  });

/** Comes while the app is open. */
export const newNotice = (id: number): Notice => ({
  id,
  at: Date.now(),
  title: ['周末加赠活动开启', 'The weekend bonus has begun'],
  content: [
    '本周末每日首笔存款加赠 5%，最高 588 元，存款后自动派发。',
    'The first deposit of each day this weekend brings 5% more, up to 588.',
  ],
  isRead: false,
});
