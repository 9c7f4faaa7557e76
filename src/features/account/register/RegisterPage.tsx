/*
 * Fetches what the site wants to know of a new member and then hands over to RegisterForm. The
 * setup state leads the page: 'loading' shows the header alone, 'none' shows an error with a
 * button that runs load again, and an object mounts the form. The same page serves a guest who
 * upgrades, with another title.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { useEmptyImages } from '@/common/components/empty/useEmptyImages';
import { formStyles } from '@/common/components/form/FormPage';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { NavHeader } from '@/common/components/header/NavHeader';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AppToast } from '@/core/overlay/AppToast';
import { RegisterContainer } from '@/features/account/accountContainers';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';
import type { RegisterFormSetup } from './describeForm';
import { RegisterForm } from './RegisterForm';
import { RegisterService } from './RegisterService';

/** Makes a visitor a member, or a guest's account a member's. The site says what it wants to know. */
function RegisterPage({ store }: ScreenProps<typeof RegisterContainer>) {
  const { guestPlayer, history } = store;
  const { disconnect } = useEmptyImages();
  // One value instead of separate flags, so the error and the form can never show together.
  const [setup, setSetup] = useState<RegisterFormSetup | 'loading' | 'none'>('loading');

  const load = useCallback(async () => {
    // Matters when trying again: it takes the error and its button away, so load can't be started
    // twice from there.
    setSetup('loading');
    const found = await RegisterService.fetch(store);
    // A fetch that finds nothing becomes 'none', which keeps it apart from one still running.
    setSetup(found ?? 'none');
    const { initMessage } = paramsOf(history, 'register');
    // Told once the form is there. After a failed fetch the message waits for the try that
    // succeeds, instead of lying over the error.
    if (found && initMessage) AppToast.info(initMessage);
  }, [store, history]);
  // Follows load's identity, so a change of store or history fetches the setup anew. Both must
  // stay the same objects between renders, as load itself causes renders.
  useEffect(() => {
    void load();
  }, [load]);

  return (
    <View style={styles.page}>
      <NavHeader>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t(`view.local.registerPage.${guestPlayer ? 'accountUpgrade' : 'freeRegistration'}`)}
        </Text>
      </NavHeader>
      {setup === 'none' ? (
        <View style={[formStyles.page, styles.empty]}>
          <EmptyView img={disconnect} text={t('view.local.error.801.title')} />
          <SubmitButton text={t('view.local.error.801.btnTxt')} onPress={load} />
        </View>
      ) : null}
      {typeof setup === 'object' ? <RegisterForm store={store} setup={setup} /> : null}
    </View>
  );
}

/**
 * The container supplies the store, with the requests, guestPlayer and the history that the page
 * reads.
 */
export default RegisterContainer(RegisterPage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  empty: { flex: 1, maxHeight: 400 },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
});
