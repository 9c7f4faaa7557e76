/*
 * Renders the customer-service page from one of two fixed sets of texts. The language argument
 * picks the set, its questions become folding blocks, and sitePage puts the shared frame around
 * the result.
 */
import { SUPPORT_MAIL, sitePage } from './sitePage.ts';

/**
 * Both languages are typed with this, so a text missing from one of them is a type error.
 */
interface Texts {
  language: string;
  title: string;
  lead: string;
  questions: [question: string, answer: string][];
  button: string;
}

const CHINESE: Texts = {
  language: 'zh-CN',
  title: '在线客服',
  lead: '您好，我是小鲸。常见问题可以在这里直接找到答案，人工客服全天在线。',
  questions: [
    [
      '存款没有到账怎么办？',
      '请先确认转入的是充值页当前显示的账户。超过 10 分钟仍未到账，请把转账截图发给我们。',
    ],
    ['提款需要多久？', '银行卡提款平均 5 分钟到账，周末高峰时段可能延长至 30 分钟。'],
    ['忘记密码了', '在登录页点“忘记密码”，用绑定的手机收取验证码即可重设。'],
    ['想暂停游戏一段时间', '请联系我们，我们可以为您的账号设置休息期或存款上限。'],
  ],
  button: '给客服写邮件',
};

const ENGLISH: Texts = {
  language: 'en',
  title: 'Customer service',
  lead: 'Hello! The most common questions are answered here. Our staff are there day and night.',
  questions: [
    [
      'My deposit has not arrived',
      'Check that you paid to the account the deposit page shows now. After 10 minutes, send us the receipt.',
    ],
    ['How long does a withdrawal take?', 'About 5 minutes to a bank card, up to 30 minutes at weekends.'],
    [
      'I forgot my password',
      'Tap “Forgot password?” on the sign-in page and use the code sent to your phone.',
    ],
    ['I want to take a break', 'Write to us: we can pause your account or limit what you pay in.'],
  ],
  button: 'Write to us',
};

/** The page behind the app's customer-service tab. */
export function servicePage(language: string | null): string {
  // Only the exact value en gives English; null or a longer code such as en_US gives Chinese. The
  // rest object keeps the set's own language code apart from the parameter of the same name.
  const { title, lead, questions, button, ...texts } = language === 'en' ? ENGLISH : CHINESE;
  // The details element opens and closes by itself, so the page needs no script.
  const answers = questions.map(
    ([question, answer]) => `<details><summary>${question}</summary><p>${answer}</p></details>`,
  );
  const content = `<img src="/fserver/files/page/service.webp" alt=""><h1>${title}</h1><p>${lead}</p>${answers.join('')}
    <a class="button" href="mailto:${SUPPORT_MAIL}">${button}</a>`;
  return sitePage(title, content, texts.language);
}
