/*
 * Draws the security centre: a header with the shield, then the greeting and the menu, with at
 * most one form above them. The menu hands a key to the page's state, the key picks a form
 * component, and that form gets the same setter to close itself or to move on to another form. The
 * container's store travels by context, so the menu, the greeting and the forms can read the
 * member without props. The content below the header fades in and rises once per mount.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import type { ScreenProps } from '@/containers/createContainer';
import { animPresets } from '@/core/animPresets';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { UIMacro } from '@/core/screenMetrics';
import { SecurityCenterContainer } from '@/features/security/securityContainers';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { MyBankCardModal } from '../bankCard/MyBankCardModal';
import { SetRealNameModal } from '../bankCard/SetRealNameModal';
import type { CentreForm, ModalKey } from '../CentreForm';
import { UpdateLoginPasswordModal } from '../loginPassword/UpdateLoginPasswordModal';
import { BindPhoneModal } from '../phone/BindPhoneModal';
import { ChangePhoneModal } from '../phone/ChangePhoneModal';
import { SecurityCenterContext } from '../SecurityCenterContext';
import { CreateSecurityPasswordModal } from '../securityPassword/CreateSecurityPasswordModal';
import { UpdateSecurityPasswordModal } from '../securityPassword/UpdateSecurityPasswordModal';
import { BindSocialLoginModal } from '../social/BindSocialLoginModal';
import { SecurityGreetingCard } from './SecurityGreetingCard';
import { SecurityMenuList } from './SecurityMenuList';
import { SecurityShieldAnimation } from './SecurityShieldAnimation';

/**
 * The Record type makes the compiler demand a form for every ModalKey, so a new key can't be left
 * without one.
 */
const forms: Record<ModalKey, ComponentType<CentreForm>> = {
  updateloginpwd: UpdateLoginPasswordModal,
  updatesecuritypwd: UpdateSecurityPasswordModal,
  createsecuritypwd: CreateSecurityPasswordModal,
  bindphonenum: BindPhoneModal,
  updatephonenum: ChangePhoneModal,
  bankcard: MyBankCardModal,
  setrealname: SetRealNameModal,
  BindSocialLogin: BindSocialLoginModal,
};

/** Shows how safe the account is and opens the forms that make it safer, one at a time. */
function SecurityCenter({ store }: ScreenProps<typeof SecurityCenterContainer>) {
  // The caller may pass the angle of the header's gradient; 249 applies when it passes none.
  const { angle = 249 } = paramsOf(store.history, 'securityCenter');
  // An empty string means that no form is open. The focus effect below resets this when the screen
  // loses focus or unmounts. Its callback has to stay memoised: with a new one on each render, the
  // cleanup would run after every render and close the form just opened.
  const [shown, show] = useState<ModalKey | ''>('');
  const Form = shown ? forms[shown] : undefined;
  // A form lies above all screens: it must not stay there when another one opens, such as the sign-in page.
  useFocusEffect(useCallback(() => () => show(''), []));
  return (
    <SecurityCenterContext value={store}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={[styles.header, gradientFill(HEADER_FILL, angle)]}>
          <NavHeader transparent>
            <Text style={styles.title} numberOfLines={1} role="heading">
              {t('view.local.securityCenter.securityCenter')}
            </Text>
          </NavHeader>
          <SecurityShieldAnimation />
        </View>
        <Entrance>
          <SecurityGreetingCard />
          <SecurityMenuList open={show} />
        </Entrance>
      </ScrollView>
      {Form ? <Form setModalVisible={show} /> : null}
    </SecurityCenterContext>
  );
}

/**
 * Shared by fade and slide, so that both start after 300 ms and end together at 900 ms.
 */
const timing = { duration: 600, delay: 300, easing: Easing.cubic };

/** Lets its content rise into place once, when the screen opens. */
function Entrance({ children }: { children: React.ReactNode }) {
  // The initialiser runs once, so the animated values survive later renders. The content starts
  // invisible and 40 lower than its final place.
  const [{ opacity, translateY }] = useState(() => ({
    opacity: new Animated.Value(0),
    translateY: new Animated.Value(40),
  }));
  useEffect(() => {
    const movement = Animated.parallel(
      [animPresets.fade(opacity, 1, timing), animPresets.slide(translateY, 0, timing)],
      { stopTogether: false },
    );
    movement.start();
    // Stops the movement if the screen goes away before it ends.
    return () => movement.stop();
  }, [opacity, translateY]);
  return (
    <Animated.View style={[styles.body, { opacity, transform: [{ translateY }] }]}>{children}</Animated.View>
  );
}

/**
 * The header's height follows the screen width, like the sizes of the shield inside it, so the two
 * keep their proportion.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  content: { paddingBottom: 40 },
  header: { height: 305 * UIMacro.WIDTH_PERCENT },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  body: { width: '90%', alignSelf: 'center' },
});

export default SecurityCenterContainer(SecurityCenter);
