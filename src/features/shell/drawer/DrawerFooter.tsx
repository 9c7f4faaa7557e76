/*
 * Draws the drawer's bottom row and starts its two ways out: to customer service and, for members,
 * to logging out. Logging out takes three steps: the exit button opens a question, its right
 * button calls logout, and a successful logout opens the login. Both buttons share FooterButton,
 * which adds the sound and the look.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { alert } from '@/common/components/modal/alert';
import { useRightDrawer } from '@/common/components/rightDrawer';
import { openCustomerService } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import { openLogin } from '@/core/navigation/entrance';
import { navigation } from '@/core/navigation/navigation';
import { openAlone } from '@/core/navigation/openAlone';
import { UIMacro } from '@/core/screenMetrics';
import { playMusic } from '@/core/sound/playSound';
import { logout } from '@/features/account/logout/logout';
import { drawerLook } from './drawerLook';

/**
 * When logout resolves to something falsy, nothing follows and the member stays where they are.
 */
const leave = async () => {
  if (await logout('drawer')) openLogin(undefined, () => openAlone('login'));
};

/**
 * The texts are looked up at each press, so the question is in the language of that moment.
 * Nothing is logged out before the right button is pressed.
 */
const askToLeave = () =>
  alert({
    content: t('view.container.drawer.shouldQuit'),
    rightText: t('view.container.drawer.exit'),
    onRightClick: () => void leave(),
  });

/** Customer service for everyone, the way out for members. */
export function DrawerFooter({ isLogin }: { isLogin: boolean }) {
  const { closeRightDrawer } = useRightDrawer();
  // Not its tab, which has no way back, and on some sites no place in the bar either.
  const openService = () =>
    openCustomerService(() => {
      // Pressing the button doesn't close the drawer. That happens here, when openCustomerService
      // runs this callback, together with the push.
      closeRightDrawer();
      navigation.push('customerServicePage', { isBack: true });
    });
  return (
    <View style={isLogin ? styles.bar : styles.alone}>
      <FooterButton
        icon={require('@/images/drawer/contact.webp')}
        text={t('view.local.home.leftSidebar.service')}
        isOutlined={!isLogin}
        onPress={() => void openService()}
      />
      {isLogin ? (
        <FooterButton
          icon={require('@/images/drawer/exit.webp')}
          text={t('view.local.home.leftSidebar.exit')}
          onPress={askToLeave}
        />
      ) : null}
    </View>
  );
}

interface ButtonProps {
  icon: ImageSourcePropType;
  text: string;
  /**
   * Left out, it counts as false and the button takes the growing half style, as the exit button
   * does.
   */
  isOutlined?: boolean;
  onPress: () => void;
}

function FooterButton({ icon, text, isOutlined = false, onPress }: ButtonProps) {
  // The sound isn't waited for, so the action starts within the same press.
  const press = () => {
    void playMusic('normal');
    onPress();
  };
  return (
    <AppPressable style={[styles.button, isOutlined ? styles.outlined : styles.half]} onPress={press}>
      <Image source={icon} style={styles.icon} />
      <Text style={styles.text} numberOfLines={2}>
        {text}
      </Text>
    </AppPressable>
  );
}

/**
 * The halves have no flexBasis, so each starts from its content's width and gets an equal share of
 * what is left. Contents of 60 and 100 in a row of 250 leave 90 over, and the buttons become 105
 * and 145 wide.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 45, flexDirection: 'row', backgroundColor: drawerLook.foot },
  alone: { marginBottom: 40, alignItems: 'center' },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  // The longer text gets the more room.
  half: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 6, paddingVertical: 5 },
  outlined: {
    width: 214 * UIMacro.WIDTH_PERCENT,
    height: 40,
    borderWidth: 1,
    borderRadius: 25,
    borderColor: drawerLook.line,
  },
  icon: { width: 18, height: 18, tintColor: drawerLook.text },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 17, color: drawerLook.text },
});
