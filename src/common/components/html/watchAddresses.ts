import { openAddress } from '@/platform/openAddress';

/** The site marks links that belong into the phone's browser. */
const MARKS = ['/&lumasetTarget=_blank', '&lumasetTarget=_blank'];
const LOGIN_PAGE = '/login/commonLogin.html';

/** Decides where the addresses that a page leads to are opened. */
export function watchAddresses(openLogin: () => void) {
  let atLogin = false;
  /** One way to the login page may be told twice, as a request and as a navigation. */
  const isLogin = (address: string): boolean => {
    const wasAtLogin = atLogin;
    atLogin = address.includes(LOGIN_PAGE);
    if (atLogin && !wasAtLogin) openLogin();
    return atLogin;
  };
  return {
    /** Whether the view may load it. What nobody pressed for opens nothing outside. */
    onRequest(address: string, isWanted: boolean): boolean {
      const mark = MARKS.find((entry) => address.includes(entry));
      if (mark === undefined) return !isLogin(address);
      if (isWanted) void openAddress(address.replace(mark, ''));
      return false;
    },
    onNavigate: (address: string): void => void isLogin(address),
  };
}
