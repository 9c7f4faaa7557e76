import { readToken, signInAddress } from './providers';

it('reads the token that each provider calls by another name, and passes over what is none', () => {
  const told = JSON.stringify({ status: true, access_token: 'F', id_token: 'G' });
  expect(readToken('facebook', told)).toBe('F');
  expect(readToken('google', told)).toBe('G');
  expect(readToken('google', '{"status":false,"id_token":"G"}')).toBe(false);
  expect(readToken('google', '{"status":true}')).toBe(false);
  expect(readToken('google', 'page loaded')).toBeUndefined();
  expect(readToken('google', 'null')).toBeUndefined();
});

it('opens a page only where the site has one for the provider', () => {
  const redirectURL = 'https://site.example/social';
  const params = { googleLoginParam: { clientIDParam: 'id', clientSecretParam: 'key', redirectURL } };
  expect(signInAddress('google', params)).toBe(
    `${redirectURL}?type=LMGoogleSocialLogin&clientId=id&clientSecretParam=key&redirectURL=${redirectURL}`,
  );
  expect(signInAddress('facebook', params)).toBeUndefined();
  expect(signInAddress('zalo', params)).toBeUndefined();
});
