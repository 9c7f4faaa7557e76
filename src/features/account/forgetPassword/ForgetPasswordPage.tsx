import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { formStyles } from '@/common/components/form/FormPage';
import { ListRow } from '@/common/components/ListRow';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { openCustomerService } from '@/common/tools/openCustomerService';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { figureIn } from '@/core/decimals';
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
    setByPhone(figureIn(answer?.data) === 1);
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
            <AppPressable onPress={() => store.history.push('accountName')}>
              <ListRow title={title}>
                <ArrowIcon />
              </ListRow>
            </AppPressable>
          ) : null}
          <AppPressable onPress={() => openCustomerService()}>
            <ListRow title={t('view.local.forgotPassword.contactCustomerService')} hideLine>
              <ArrowIcon />
            </ListRow>
          </AppPressable>
        </ShadowBoxView>
      </View>
    </RecoveryPage>
  );
}

export default ForgetPasswordContainer(ForgetPasswordView);
