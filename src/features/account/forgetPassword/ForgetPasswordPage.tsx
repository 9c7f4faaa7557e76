import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { formStyles } from '@/common/components/form/FormPage';
import { ListRow } from '@/common/components/ListRow';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { openCustomerService } from '@/common/tools/openCustomerService';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { hasOwnLogin } from '@/core/navigation/entrance';
import { ForgetPasswordContainer } from '@/features/account/accountContainers';
import { RecoveryPage } from './RecoveryPage';

/** Lets the member choose the way to a new password. */
function ForgetPasswordView({ store }: ScreenProps<typeof ForgetPasswordContainer>) {
  const [byPhone, setByPhone] = useState(false);
  const [step] = useState(() => createStep());
  const load = useEffectEvent(async () => {
    const answer = await step(store.getOpenFindByPhone);
    setByPhone(answer?.data === '1');
  });
  useEffect(() => {
    void load();
  }, []);

  const title = t('view.local.forgotPassword.forgotPassword');
  return (
    <RecoveryPage title={title} backRoute={hasOwnLogin() ? 'drawer' : 'login'}>
      <View style={formStyles.page}>
        <ShadowBoxView style={formStyles.card}>
          {byPhone ? (
            <Pressable style={pressed} role="button" onPress={() => store.history.push('accountName')}>
              <ListRow title={title}>
                <ArrowIcon />
              </ListRow>
            </Pressable>
          ) : null}
          <Pressable
            style={pressed}
            role="button"
            onPress={() => openCustomerService(store.getCustomerService)}
          >
            <ListRow title={t('view.local.forgotPassword.contactCustomerService')} hideLine>
              <ArrowIcon />
            </ListRow>
          </Pressable>
        </ShadowBoxView>
      </View>
    </RecoveryPage>
  );
}

const pressed = (state: { pressed: boolean }) => state.pressed && styles.faint;

const styles = StyleSheet.create({ faint: { opacity: 0.6 } });

export default ForgetPasswordContainer(ForgetPasswordView);
