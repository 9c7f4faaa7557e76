/*
 * Writes the help as topics, questions and articles, whose texts are small pieces of HTML.
 * `helpIn` builds the whole tree for one language: `tell` picks each wording, and the helpers
 * above it wrap the wordings in markup. Pieces are joined as plain strings, so a picture stands
 * above the text that follows it.
 */
import { picture } from './files.ts';
import { bannerPicture } from './promotions.ts';
import { say } from './say.ts';

/**
 * One answer to a question. A question may have several, for example one for members with a bound
 * phone and one for those without.
 */
interface Article {
  title: string;
  /** HTML. */
  text: string;
}

/**
 * `articles` may be empty: the last question about fishing games has none, so whoever shows a
 * topic must cope with a question without an answer.
 */
interface Topic {
  name: string;
  questions: { name: string; articles: Article[] }[];
}

/**
 * The texts go in as they are, without escaping, so a `<` or `&` in them is read as markup. Two
 * texts 'a' and 'b' give `<p>a</p><p>b</p>`.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
/**
 * The list numbers itself, so the order of the arguments is the order of the steps. Texts go in
 * unescaped here too.
 */
const steps = (...texts: string[]) =>
  `<ol style="padding-left: 20px">${texts.map((text) => `<li>${text}</li>`).join('')}</ol>`;
/**
 * The empty `alt` makes screen readers pass over the picture, so the text beside it has to say
 * everything needed. The address must not contain a double quote, which would end the attribute.
 */
const shown = (address: string) => `<p><img src="${address}" alt=""></p>`;

/** The site's help, for whoever reads Chinese and for everybody else. */
export function helpIn(locale: string | undefined): Topic[] {
  // Fixes the language once, so that each text below is just a pair, Chinese first. Swapping the
  // two would show each reader the other language without any error.
  const tell = (chinese: string, english: string) => say(locale, chinese, english);
  // Built afresh at each call, so a change of language needs a new call. Tables and `<pre>` blocks
  // are joined on beside `paragraphs` and not passed through it, because HTML closes an open `<p>`
  // before such a block. Both languages of a table repeat the same limits, so a changed figure has
  // to be changed twice. By the audit's formula, a deposit of 1000 with a bonus of 200 at factor 3
  // asks for 1000 x 1 + 200 x 3 = 1600 in bets.
  return [
    {
      name: tell('新手上路', 'Getting started'),
      questions: [
        {
          name: tell('如何注册账号？', 'How do I sign up?'),
          articles: [
            {
              title: tell('注册正式账号', 'A full account'),
              text:
                shown(bannerPicture('welcome', locale)) +
                steps(
                  tell('点击首页右上角的“注册”。', 'Press “Register” at the top right of the lobby.'),
                  tell(
                    '填写用户名与密码，并完成拼图验证。',
                    'Choose a name and a password, and solve the puzzle.',
                  ),
                  tell(
                    '注册成功后将自动登录，无需再次输入密码。',
                    'You are signed in at once, without typing the password again.',
                  ),
                ),
            },
            {
              title: tell('游客账号升级为正式账号', 'From guest to member'),
              text: paragraphs(
                tell('游客账号的余额只保存在这台设备上。', "A guest's balance belongs to this device only."),
                tell(
                  '在“我的”页面点击“账号升级”，填写资料后余额会随账号一并保留。',
                  'Press “Account Upgrade” on the page “My” and fill in the form: your balance stays with you.',
                ),
              ),
            },
          ],
        },
        {
          name: tell('忘记密码怎么办？', 'I forgot my password'),
          articles: [
            {
              title: tell('通过手机短信找回', 'By text message'),
              text: steps(
                tell('在登录页点击“忘记密码?”。', 'Press “Forgot password?” on the sign-in page.'),
                tell(
                  '输入账号，系统会向已绑定的手机发送验证码。',
                  'Type your name: a code goes to the phone that you have bound.',
                ),
                tell('验证通过后即可设置新密码。', 'With the code you choose a new password.'),
              ),
            },
            {
              title: tell('未绑定手机', 'Without a bound phone'),
              text:
                shown(picture('page/service')) +
                paragraphs(
                  tell(
                    '请联系在线客服，核实身份后由客服协助重置。',
                    'Ask our customer service: once they know that it is you, they help you to a new one.',
                  ),
                ),
            },
          ],
        },
      ],
    },
    {
      name: tell('存款与取款', 'Paying in and out'),
      questions: [
        {
          name: tell('有哪些存款方式？', 'How can I pay in?'),
          articles: [
            {
              title: tell('存款方式一览', 'All ways to pay in'),
              text:
                shown(bannerPicture('deposit', locale)) +
                tell(
                  '<table width="100%"><tr><th>方式</th><th>单笔限额</th><th>到账时间</th></tr><tr><td>网银转账</td><td>100 - 50,000</td><td>约 3 分钟</td></tr><tr><td>扫码支付</td><td>50 - 5,000</td><td>即时</td></tr><tr><td>数字货币</td><td>10 USDT 起</td><td>网络确认后</td></tr></table>',
                  '<table width="100%"><tr><th>Way</th><th>At a time</th><th>Arrives</th></tr><tr><td>Bank transfer</td><td>100 - 50,000</td><td>in about 3 minutes</td></tr><tr><td>QR code</td><td>50 - 5,000</td><td>at once</td></tr><tr><td>Digital coins</td><td>from 10 USDT</td><td>when the network confirms</td></tr></table>',
                ),
            },
          ],
        },
        {
          name: tell('取款多久到账？', 'How long does a withdrawal take?'),
          articles: [
            {
              title: tell('取款到账时间', 'When it arrives'),
              text: paragraphs(
                tell(
                  '一般在 10 分钟内到账，银行系统维护期间会有延迟。',
                  'Mostly within 10 minutes, later while a bank is under maintenance.',
                ),
                tell('提交后可在“资金记录”中查看进度。', '“Funds Record” shows how far it is.'),
              ),
            },
            {
              title: tell('为什么取款需要稽核？', 'Why are withdrawals audited?'),
              text:
                paragraphs(
                  tell(
                    '存款须有相应的有效投注后方可免费取款。',
                    'What you pay in has to be bet before it can be paid out free of charge.',
                  ),
                ) +
                tell(
                  '<pre>应达投注 = 存款金额 x 1 倍 + 优惠金额 x 活动倍数；未达到时，取款将扣除相应的行政费用。</pre>',
                  '<pre>To be bet = deposit x 1 + bonus x the factor of its promotion; below that, a withdrawal costs a fee.</pre>',
                ),
            },
          ],
        },
      ],
    },
    {
      name: tell('游戏规则', 'Rules of the games'),
      questions: [
        {
          name: tell('游戏中断线怎么办？', 'What if I lose the connection?'),
          articles: [
            {
              title: tell('断线后的投注', 'Your bets'),
              text: paragraphs(
                tell(
                  '已确认的投注照常结算。重新进入游戏后，可在“投注记录”中查看结果。',
                  'Bets that were confirmed count as usual. “Bet Record” shows how they ended.',
                ),
              ),
            },
          ],
        },
        // Asked by many, and still to be answered.
        { name: tell('捕鱼游戏如何计算倍数？', 'How do fishing games count?'), articles: [] },
      ],
    },
  ];
}
