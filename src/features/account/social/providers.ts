import type { SocialParams, SocialSwitches } from '@/api/account';

/** The accounts of others that members may sign in with, in the order in which they stand on a page. */
export const providers = {
  google: {
    name: 'Google',
    tpType: '1',
    isOn: (switches: SocialSwitches) => Boolean(switches.googleLoginStatus),
    logo: require('@/images/social/Google.webp'),
  },
  facebook: {
    name: 'Facebook',
    tpType: '0',
    isOn: (switches: SocialSwitches) => Boolean(switches.fbLoginStatus),
    logo: require('@/images/social/Facebook.webp'),
  },
  zalo: {
    name: 'Zalo',
    tpType: '2',
    isOn: (switches: SocialSwitches) => Boolean(switches.zaloLoginStatus),
    logo: require('@/images/social/Zalo.webp'),
  },
};

export type Provider = keyof typeof providers;

/** What the site signs a member in with, or binds. */
export interface SocialAccount {
  tpType: string;
  tpToken: string;
}

export const providersOn = (switches: SocialSwitches | undefined): Provider[] =>
  switches ? (Object.keys(providers) as Provider[]).filter((name) => providers[name].isOn(switches)) : [];

/** The site's page that hands over to the provider; the site reads the values as they stand, unencoded. */
export function signInAddress(provider: Provider, { fbLoginParam, googleLoginParam }: SocialParams) {
  const param = { facebook: fbLoginParam, google: googleLoginParam, zalo: undefined }[provider];
  if (!param?.clientIDParam || !param.redirectURL) return undefined;
  const { clientIDParam, redirectURL } = param;
  const secret =
    provider === 'google' ? `&clientSecretParam=${googleLoginParam?.clientSecretParam ?? ''}` : '';
  const kind = provider === 'google' ? 'LMGoogleSocialLogin' : 'LMFacebookSocialLogin';
  return `${redirectURL}?type=${kind}&clientId=${clientIDParam}${secret}&redirectURL=${redirectURL}`;
}

/** Reads what the page posts: the provider's token, false when nobody signed in, nothing of any other text. */
export function readToken(provider: Provider, text: string): string | false | undefined {
  let told: unknown;
  try {
    told = JSON.parse(text);
  } catch {
    return undefined;
  }
  if (typeof told !== 'object' || told === null) return undefined;
  const { status, access_token, id_token } = told as Record<string, unknown>;
  const token = provider === 'facebook' ? access_token : id_token;
  return status && typeof token === 'string' && token ? token : false;
}
