/*
 * Writes the membership terms as one piece of HTML: a title, then numbered sections in Chinese or
 * English. One of the two lists is taken whole, so their sections needn't match one to one.
 */
import { SITE_NAME } from './mainIndex.ts';
import { say } from './say.ts';

const CHINESE = [
  ['会员资格', '您须年满十八周岁，并以本人真实资料注册。每人仅可拥有一个账号，账号不得转让或出借。'],
  ['账号安全', '请妥善保管登录密码与安全密码。客服不会以任何理由向您索要密码或短信验证码。'],
  ['存款与提款', '存款请以充值页当前显示的账户为准。提款只会转入您本人名下已绑定的账户。'],
  ['优惠', '优惠活动以活动页说明为准。以重复账号或其他不正当方式领取的礼金，本站有权收回。'],
  ['理性娱乐', '请量力而行。您可以随时联系客服设置存款上限或休息期。'],
];
const ENGLISH = [
  ['Who may join', 'Adults only, under their own name. One account each; it cannot be lent or passed on.'],
  [
    'Your account',
    'Keep both passwords to yourself. Our staff never ask for them, nor for codes sent to your phone.',
  ],
  [
    'Money',
    'Pay only to the account that the deposit page shows. We pay out only to accounts in your own name.',
  ],
  ['Offers', 'Each offer has its own rules. Gifts taken through second accounts are taken back.'],
  [
    'Play for fun',
    'Stay within your means. We can limit what you pay in, or pause your account, whenever you ask.',
  ],
];

/** The registration terms, as HTML. */
export function terms(locale?: string): string {
  // Asks say which language applies instead of testing the locale again, so title and sections
  // can't disagree: no locale gives Chinese, 'fr' gives English.
  const sections = say(locale, 'zh', 'en') === 'zh' ? CHINESE : ENGLISH;
  const title = say(locale, `${SITE_NAME.chinese}用户注册协议`, `${SITE_NAME.english}: terms for members`);
  // Numbers come from the place in the list, so moving a section renumbers the rest.
  const text = sections.map(([name, content], index) => `<h3>${index + 1}. ${name}</h3><p>${content}</p>`);
  return `<h2>${title}</h2>${text.join('')}`;
}
