import { SOCIAL_TYPES, type SocialAccounts } from '../state/SocialAccounts.ts';
import { sitePage } from './sitePage.ts';

const ACCOUNTS = ['haifeng@mail.example', 'xiaoyu@mail.example', 'mumu@mail.example'];

/**
 * Stands in for the sign-in page of another company: whoever picks an account there has signed in. The app hears
 * of it as from the real page: a phone through its web view, a browser from the frame.
 */
export function socialPage(query: URLSearchParams, social: SocialAccounts): string {
  const isFacebook = query.get('type') === 'LMFacebookSocialLogin';
  const company = isFacebook ? 'Facebook' : 'Google';
  const tpType = isFacebook ? SOCIAL_TYPES.facebook : SOCIAL_TYPES.google;
  const buttons = ACCOUNTS.map((account) => {
    const token = social.tokenFor(tpType, account);
    const message = { status: true, [isFacebook ? 'access_token' : 'id_token']: token };
    return `<button data-message='${JSON.stringify(message)}'>${account}</button>`;
  });
  return sitePage(
    `${company} 登录`,
    `<h1>${company} 登录（模拟）</h1>
    <p>选择一个账号继续。这里不会联系 ${company}。</p>
    <p class="english">Pick an account. Nothing leaves this machine.</p>
    <style>button { display: block; width: 100%; margin-top: 12px; padding: 13px; border: 0; border-radius: 14px;
      font: inherit; color: #0a1c52; background: #fff; cursor: pointer } button.plain { color: #fff; background: #ffffff1c }</style>
    ${buttons.join('')}<button class="plain" data-message='{"status":false}'>取消</button>
    <script>
      const app = window.ReactNativeWebView;
      const home = document.referrer ? new URL(document.referrer).origin : location.origin;
      for (const button of document.querySelectorAll('button')) {
        button.onclick = () => app ? app.postMessage(button.dataset.message) : parent.postMessage(button.dataset.message, home);
      }
    </script>`,
  );
}
