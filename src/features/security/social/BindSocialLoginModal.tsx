/*
 * Lists the sign-in providers that the site's switches allow, each with its bound account or a
 * button to bind one. The switches are fetched after mounting, while the bound accounts come from
 * the centre's `user`. A press on a row's button sets `chosen`, which opens `SocialLoginWebView`;
 * its success hands an account to `bind`, which sends it and then asks for the user again.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { SocialSwitches } from '@/api/account';
import { AppPressable } from '@/common/components/AppPressable';
import { formStyles } from '@/common/components/form/FormPage';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { FullModal } from '@/common/components/modal/FullModal';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { SocialLoginContainer } from '@/features/account/accountContainers';
import {
  type Provider,
  providers,
  providersOn,
  type SocialAccount,
} from '@/features/account/social/providers';
import { SocialLoginWebView } from '@/features/account/social/SocialLoginWebView';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';
import type { CentreForm } from '../CentreForm';
import { ServiceButton } from '../phone/PhoneTips';
import { useSecurityCenterController } from '../SecurityCenterContext';

/** Binds accounts of others, so that the member can sign in with them too. It can't be undone here. */
function BindSocialLogin({ store }: ScreenProps<typeof SocialLoginContainer, CentreForm>) {
  // The default covers a user without this field, so that `boundTo` has a list to search.
  const { thirdPartyLoginParam = [] } = useSecurityCenterController().user;
  const [switches, setSwitches] = useState<SocialSwitches>();
  const [chosen, setChosen] = useState<Provider>();
  // The lazy initialiser makes one `step` for the life of the component, so both calls in `bind`
  // share it across renders.
  const [step] = useState(() => createStep());
  const close = () => store.setModalVisible('');
  // Taken out of `store` so that the effect depends on the function alone and doesn't ask again
  // when only the store object is new.
  const { loginSwitchCheck } = store;
  useEffect(() => {
    void loginSwitchCheck().then((answer) => setSwitches(answer?.data));
  }, [loginSwitchCheck]);

  const bind = async (account: SocialAccount) => {
    // Takes the web view away before the server has answered, whether or not the binding then
    // succeeds.
    setChosen(undefined);
    if (!(await step(() => store.bindingThirdPartyLogin({ ...account })))) return;
    // The success message needs both answers: a falsy one from the binding ends the work above,
    // and a falsy one from the reload leaves the message out.
    if (await step(store.getUserInfo)) AppToast.success(t('view.container.securityCenter.addSuccess'));
  };
  // Where a provider occurs more than once the last entry counts: with `a` and then `b` under the
  // same `bindType`, the row shows `b`. No entry gives undefined, which the row draws as unbound.
  const boundTo = (provider: Provider) =>
    thirdPartyLoginParam.findLast(({ bindType }) => bindType === provider)?.bindValue;

  // Not even the modal's frame is drawn before the switches are there, since `providersOn` needs
  // them to choose the rows.
  if (!switches) return null;
  return (
    <>
      <FullModal
        title={t('view.local.securityCenter.socialLogin.bindSocialLoginTitle')}
        animeType="slide-right"
        onClose={close}
      >
        <KeyboardScrollView contentContainerStyle={formStyles.page}>
          <ShadowBoxView style={formStyles.card}>
            {providersOn(switches).map((provider, index) => (
              <ProviderRow
                key={provider}
                provider={provider}
                account={boundTo(provider)}
                hasLine={index > 0}
                onBind={() => setChosen(provider)}
              />
            ))}
          </ShadowBoxView>
          <Text style={styles.reminder}>
            {`${t('view.local.securityCenter.socialLogin.reminder')}:\n1.${t('view.local.securityCenter.socialLogin.bindSocialLoginTip')}`}
          </Text>
          <View style={styles.service}>
            <ServiceButton onClose={close} />
          </View>
        </KeyboardScrollView>
      </FullModal>
      {chosen ? (
        <SocialLoginWebView type={chosen} onCancel={() => setChosen(undefined)} onSuccess={bind} />
      ) : null}
    </>
  );
}

interface RowProps {
  provider: Provider;
  account?: string;
  hasLine: boolean;
  onBind: () => void;
}

/**
 * A bound account takes the place of the button, so it can't be replaced from its row. The test is
 * for truth, so an empty `account` counts as unbound.
 */
function ProviderRow({ provider, account, hasLine, onBind }: RowProps) {
  const { logo, name } = providers[provider];
  return (
    <View style={[styles.row, hasLine && styles.line]}>
      <Image source={logo} style={styles.logo} />
      <Text style={styles.name}>{name}</Text>
      {account ? (
        <Text style={[styles.account, styles.name]} numberOfLines={1}>
          {account}
        </Text>
      ) : (
        <>
          <Text style={[styles.account, styles.unbound]}>
            {t('view.local.securityCenter.socialLogin.unbounded')}
          </Text>
          <AppPressable
            style={styles.bind}
            onPress={onBind}
            aria-label={`${t('view.local.securityCenter.socialLogin.bind')} ${name}`}
          >
            <Text style={styles.bindText}>{t('view.local.securityCenter.socialLogin.bind')}</Text>
          </AppPressable>
        </>
      )}
    </View>
  );
}

export const BindSocialLoginModal = SocialLoginContainer<CentreForm>(BindSocialLogin);

const LOGO = 18 * UIMacro.WIDTH_PERCENT;

/**
 * `account` takes the free width of a row and so pushes the bind button to the right edge. `??`
 * keeps a radius of 0 set by the theme and falls back to 4 only where none is given. The margin
 * over the service button follows `HEIGHT_PERCENT`: 0.9 gives 200 × 0.9 − 20 = 160.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10 },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  logo: { width: LOGO, height: LOGO },
  name: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
  account: { flex: 1, fontSize: 14, textAlign: 'right' },
  unbound: { color: onPage(AppTheme.SUB_FONT_COLOR) },
  bind: {
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  bindText: { fontSize: 13, color: BUTTON_INK },
  reminder: { marginTop: 20, fontSize: 12, lineHeight: 20, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  service: { marginTop: 200 * UIMacro.HEIGHT_PERCENT - 20 },
});
