import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { SignInPage } from '.';

const ANDROID = 'Mozilla/5.0 (Linux; Android 14; One Build/UP1A; wv) Version/4.0 Chrome/129.0 Mobile';
const uri = 'https://site.example/social?type=LMGoogleSocialLogin';

/** Each view with what it was made with: a phone doesn't change that later. */
const mockViews: WebViewProps[] = [];
function MockWebView(props: WebViewProps) {
  useState(() => mockViews.push(props));
  return null;
}
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));
beforeEach(() => mockViews.splice(0));

const tellAgent = () => act(() => mockViews[0]?.onMessage?.({ nativeEvent: { data: ANDROID } } as never));

it("goes by the web view's own name, which doesn't say that it is one", async () => {
  await render(<SignInPage uri={uri} onMessage={jest.fn()} />);
  await tellAgent();
  expect(mockViews[1]).toMatchObject({ source: { uri }, userAgent: ANDROID.replace('; wv', '') });
});

it('opens without the cookies of whoever signed in before', async () => {
  await render(<SignInPage uri={uri} userAgent="Chrome" withoutCookies onMessage={jest.fn()} />);
  await tellAgent();
  expect(mockViews).toHaveLength(2);
  expect(mockViews[1]).toMatchObject({ userAgent: 'Chrome', incognito: true, sharedCookiesEnabled: false });
});
