/*
 * Answers which outside sign-ins are offered, where their page is, and a member's request to bind
 * an outside account. Binding turns the sent token into an account through `state.social`, and
 * writes to `member.social` only after every check has passed. That map holds one account for each
 * type.
 */
import { SOCIAL_TYPES } from '../state/SocialAccounts.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

/** Accounts elsewhere. Their sign-in page is our own, pages/socialPage.ts. */
export const social: ApiTable = {
  '/mobile-api/v5/origin/loginSwitchCheck.html': ({ state }) => {
    const isOn = state.settings.socialSignIn;
    return ok({ googleLoginStatus: isOn, fbLoginStatus: isOn, zaloLoginStatus: false });
  },
  '/mobile-api/v5/origin/getThirdParam.html': ({ siteUrl }) => {
    const redirectURL = `${siteUrl}social/`;
    return ok({
      fbLoginParam: { clientIDParam: 'whalisle-f', redirectURL },
      googleLoginParam: { clientIDParam: 'whalisle-g', clientSecretParam: '', redirectURL },
    });
  },
  '/mobile-api/v5/mineOrigin/bindingThirdPartyLogin.html': forMembers((call) => {
    const { member, state, fields } = call;
    const tpType = fields.tpType ?? '';
    const account = state.social.accountOf(tpType, fields.tpToken ?? '');
    if (!account) return refused('1', tell(call, '第三方授权已失效，请重试', 'Please sign in there again'));
    if (!Object.values<string>(SOCIAL_TYPES).includes(tpType) || member.social.has(tpType)) {
      return refused(
        '1',
        tell(call, '已绑定过第三方账号，如需更换请联系客服', 'Bound already: ask our service to change it'),
      );
    }
    // This search covers the asking member too, but the check above has already turned away anyone
    // with this type bound, so a match is another member.
    if (state.members.find((other) => other.social.get(tpType) === account)) {
      return refused('1', tell(call, '该第三方账号已绑定其他会员', 'Another member uses this account'));
    }
    member.social.set(tpType, account);
    return ok({});
  }),
};
