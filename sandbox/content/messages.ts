/*
 * Supplies the kinds of enquiry, a made-up history of them and the standing reply to a new one.
 * Times are worked out from the clock when a function is called, so the history is as old on one
 * day as on another.
 */
import type { Enquiry, Reply, Texts } from '../state/Mailbox.ts';

const HOUR = 3_600_000;

/** What a member can write to the site about. */
export const ENQUIRY_TYPES: Record<string, Texts> = {
  deposit: ['存款问题', 'Deposits'],
  withdrawal: ['提款问题', 'Withdrawals'],
  game: ['游戏问题', 'Games'],
  promotion: ['优惠活动', 'Promotions'],
  suggestion: ['意见与建议', 'Suggestions'],
};

const ANSWER: Texts = ['客服回复', 'Our answer'];

/**
 * Newest first, which matters because the first entry is the one left unread. An entry without
 * replies, like the last, simply ends after its content.
 */
const PAST: [hoursAgo: number, title: string, content: string, ...replies: Texts[]][] = [
  [
    26,
    '存款没有到账',
    '今天中午用银行卡存了 500 元，到现在还没有到账，麻烦查一下。',
    [
      '您好，已为您查询到该笔款项，银行处理有延迟，请再等候片刻。',
      'We have found your payment. The bank is slow today; please wait a little longer.',
    ],
    ['您好，500 元已入账，请刷新余额查看。', 'The 500 have arrived. Please refresh your balance.'],
  ],
  [
    190,
    '能不能增加深色界面',
    '晚上玩的时候屏幕太亮了，希望可以增加一个深色的界面。谢谢！',
    [
      '感谢您的建议，已转交产品团队，后续版本会考虑加入。',
      'Thank you. We have passed this on to those who build the app.',
    ],
  ],
  [
    610,
    '如何修改绑定的银行卡',
    '我换了一张银行卡，请问怎样修改已经绑定的那一张？',
    [
      '您好，为了资金安全，修改银行卡请联系在线客服并提供身份资料。',
      'To keep your money safe, customer service changes bank cards. Please have your papers ready.',
    ],
  ],
  [1100, '希望增加更多捕鱼游戏', '捕鱼游戏很好玩，希望可以多上一些新的房间和玩法。'],
];

/** What a member wrote in the last two months, and what came back. */
export const pastEnquiries = (nextId: () => number): Enquiry[] =>
  PAST.map(([hoursAgo, title, content, ...replies], index) => {
    // Replies follow at one-hour steps: an enquiry from 26 hours ago has answers from 25 and 24
    // hours ago. An entry needs more hours than replies, or an answer would lie in the future.
    const at = Date.now() - hoursAgo * HOUR;
    return {
      id: nextId(),
      at,
      title,
      content,
      isRead: index > 0,
      replies: replies.map((text, place) => ({ at: at + (place + 1) * HOUR, title: ANSWER, content: text })),
    };
  });

export const newReply = (): Reply => ({
  at: Date.now(),
  title: ANSWER,
  content: [
    '您好，您的留言已收到，专员正在处理，结果会在这里告诉您。',
    'We have read your message and are looking into it. You will find the outcome here.',
  ],
});
