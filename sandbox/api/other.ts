/*
 * Answers three requests that need little data: where customer service is, what the site says
 * about itself, and the notice that a session is over. The first two only build an answer from the
 * locale and the site's address, while the last also changes state.
 */
import { SITE_NAME } from '../content/mainIndex.ts';
import { say } from '../content/say.ts';
import { type ApiTable, ok } from './types.ts';

export const other: ApiTable = {
  '/mobile-api/v5/origin/getCustomerService.html': ({ siteUrl, fields }) => {
    const customerUrl = `${siteUrl}service/?lang=${say(fields.locale, 'zh', 'en')}`;
    return ok({ isInlay: true, customerAppUrl: customerUrl, customerUrl });
  },
  '/mobile-api/v5/origin/about.html': ({ fields: { locale } }) =>
    ok({
      title: say(locale, `关于${SITE_NAME.chinese}`, `About ${SITE_NAME.english}`),
      content: say(
        locale,
        '<p>鲸屿娱乐汇集真人、电子、棋牌、彩票、捕鱼、体育与电竞，一个钱包畅玩所有平台。</p><p>全天候在线客服，资金与资料全程加密。请理性娱乐，未满十八岁禁止参与。</p>',
        '<p>Live tables, slots, cards, lottery, fishing, sports and e-sports with one wallet.</p><p>Customer service day and night. Play within your means; adults only.</p>',
      ),
    }),
  /** The app has learned that its session is over. */
  '/mobile-api/v5/errors/606.html': ({ session, state, fields }) => {
    // Ends the session on the site's side too; the answer still reports success and carries just
    // the message to show.
    state.sessions.signOut(session);
    return {
      success: true,
      message: say(fields.locale, '您的账号在其他设备登录', 'You have signed in on another device'),
    };
  },
};
