import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppModal } from '@/common/components/modal/AppModal';
import { alert } from '@/common/components/modal/alert';
import type { ScreenProps } from '@/containers/createContainer';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { statusBarHeight, UIMacro } from '@/core/screenMetrics';
import { SocialLoginContainer } from '@/features/account/accountContainers';
import { device } from '@/platform/device';
import { canForget, SignInPage } from '@/platform/signInPage';
import { type Provider, providers, readToken, type SocialAccount, signInAddress } from './providers';

interface Host {
  type: Provider;
  onSuccess: (account: SocialAccount) => void;
  /** Nobody signed in, or there is no page to do it on. */
  onCancel: () => void;
}

/** Each provider turns the other kind of embedded browser away. */
const USER_AGENTS: Partial<Record<string, string>> = {
  'ios google': 'Version/8.0.2 Safari/600.2.5',
  'android facebook': 'Version/8.0.2 Chrome/96.0.4 Mobile',
};

function SocialLoginPage({ store }: ScreenProps<typeof SocialLoginContainer, Host>) {
  const { type, onSuccess, onCancel } = store;
  const [page, setPage] = useState<{ uri: string; withoutCookies: boolean }>();

  const open = useEffectEvent(async () => {
    AppToast.loading();
    const answer = await store.getThirdParam();
    const address = answer?.data && signInAddress(type, answer.data);
    const isMissing = answer?.data && !address;
    AppToast.close(() => isMissing && AppToast.error(t('view.local.home.loginPage.openFail')));
    // Who has no password here can prove by this page alone that they are the member. The phone must not do it for them.
    if (address) return setPage({ uri: address, withoutCookies: canForget && (await credentials.isSpent()) });
    if (!isMissing) alert({ content: '無法讀取到錯誤訊息', hideLeftButton: true });
    onCancel();
  });
  useEffect(() => {
    void open();
  }, []);

  if (!page) return null;
  return (
    <AppModal
      label={providers[type].name}
      isAnimation={false}
      avoidKeyboard={false}
      innerStyle={styles.page}
      onBack={onCancel}
    >
      <View style={styles.content}>
        <SignInPage
          {...page}
          userAgent={USER_AGENTS[`${device.platform} ${type}`]}
          onMessage={(text) => {
            const tpToken = readToken(type, text);
            if (tpToken) {
              if (page.withoutCookies) credentials.proof = tpToken;
              onSuccess({ tpType: providers[type].tpType, tpToken });
            } else if (tpToken === false) onCancel();
          }}
        />
      </View>
      <View style={styles.bar}>
        <AppPressable
          onPress={onCancel}
          style={styles.close}
          aria-label={t('view.local.lineDetection.close')}
        >
          <Image source={require('@/images/pop_up_btn_close.webp')} style={styles.icon} />
        </AppPressable>
      </View>
    </AppModal>
  );
}

/** The page on which a member signs in at a social provider, over everything else. */
export const SocialLoginWebView = SocialLoginContainer<Host>(SocialLoginPage);

const BAR = 50 * UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', borderRadius: 0, backgroundColor: '#ffffff' },
  content: { flex: 1, paddingTop: statusBarHeight },
  bar: { height: BAR, alignItems: 'center', backgroundColor: '#8a8f9c' },
  close: { width: BAR, height: BAR, padding: 8 },
  icon: { width: '100%', height: '100%' },
});
