import { picture } from './files.ts';

interface Article {
  title: string;
  /** HTML. */
  text: string;
}

interface Topic {
  name: string;
  questions: { name: string; articles: Article[] }[];
}

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
const steps = (...texts: string[]) =>
  `<ol style="padding-left: 20px">${texts.map((text) => `<li>${text}</li>`).join('')}</ol>`;
const shown = (name: string) => `<p><img src="${picture(name)}" alt=""></p>`;

/** Sites write their help in Chinese only; the app offers it to nobody else. */
export const help: Topic[] = [
  {
    name: '新手上路',
    questions: [
      {
        name: '如何注册账号？',
        articles: [
          {
            title: '注册正式账号',
            text:
              shown('banner/welcome') +
              steps(
                '点击首页右上角的“注册”。',
                '填写用户名与密码，并完成拼图验证。',
                '注册成功后将自动登录，无需再次输入密码。',
              ),
          },
          {
            title: '游客账号升级为正式账号',
            text: paragraphs(
              '游客账号的余额只保存在这台设备上。',
              '在“我的”页面点击“升级账号”，填写资料后余额会随账号一并保留。',
            ),
          },
        ],
      },
      {
        name: '忘记密码怎么办？',
        articles: [
          {
            title: '通过手机短信找回',
            text: steps(
              '在登录页点击“忘记密码?”。',
              '输入账号，系统会向已绑定的手机发送验证码。',
              '验证通过后即可设置新密码。',
            ),
          },
          {
            title: '未绑定手机',
            text: shown('page/service') + paragraphs('请联系在线客服，核实身份后由客服协助重置。'),
          },
        ],
      },
    ],
  },
  {
    name: '存款与取款',
    questions: [
      {
        name: '有哪些存款方式？',
        articles: [
          {
            title: '存款方式一览',
            text:
              shown('banner/deposit') +
              '<table width="100%"><tr><th>方式</th><th>单笔限额</th><th>到账时间</th></tr><tr><td>网银转账</td><td>100 - 50,000</td><td>约 3 分钟</td></tr><tr><td>扫码支付</td><td>50 - 5,000</td><td>即时</td></tr><tr><td>数字货币</td><td>10 USDT 起</td><td>网络确认后</td></tr></table>',
          },
        ],
      },
      {
        name: '取款多久到账？',
        articles: [
          {
            title: '取款到账时间',
            text: paragraphs(
              '一般在 10 分钟内到账，银行系统维护期间会有延迟。',
              '提交后可在“资金记录”中查看进度。',
            ),
          },
          {
            title: '为什么取款需要稽核？',
            text: `${paragraphs('存款须有相应的有效投注后方可免费取款。')}<pre>应达投注 = 存款金额 x 1 倍 + 优惠金额 x 活动倍数；未达到时，取款将扣除相应的行政费用。</pre>`,
          },
        ],
      },
    ],
  },
  {
    name: '游戏规则',
    questions: [
      {
        name: '游戏中断线怎么办？',
        articles: [
          {
            title: '断线后的投注',
            text: paragraphs('已确认的投注照常结算。重新进入游戏后，可在“投注记录”中查看结果。'),
          },
        ],
      },
      // Asked by many, and still to be answered.
      { name: '捕鱼游戏如何计算倍数？', articles: [] },
    ],
  },
];
