/*
 * Draws the bar above the sign-in form, with customer service on the left and the closing cross on
 * the right. The cross runs the onClose given by LoginFrame, which chooses the way out. Customer
 * service gets a callback that ends a dialog directly and then shows the service tab.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { openCustomerService, showServiceTab } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import { statusBarHeight } from '@/core/screenMetrics';
import type { LoginStore } from './Login';
import { INK } from './loginInk';

interface Props {
  store: LoginStore;
  /**
   * Not the same as store.onClose: this one is LoginFrame's close, which also works on a page,
   * whereas the store's exists only where a host supplied it.
   */
  onClose: () => void;
}

export function LoginTopBar({ store, onClose }: Props) {
  // Handed to openCustomerService as the way to show the service inside the app. It passes over
  // leave, so no going back or opening of the shell competes with the change of tab.
  const showInside = () => {
    // The tab lies below the dialog.
    store.onClose?.();
    showServiceTab();
  };
  return (
    <View style={styles.bar}>
      <AppPressable style={styles.service} onPress={() => openCustomerService(showInside)}>
        <Image
          source={require('@/images/login/aside_icon_contact.webp')}
          style={styles.icon}
          tintColor={INK}
        />
        <Text style={styles.text}>{t('view.local.home.loginPage.service')}</Text>
      </AppPressable>
      <AppPressable style={styles.close} onPress={onClose} aria-label={t('view.local.lineDetection.close')}>
        <Image
          source={require('@/images/login/header_icon_close.webp')}
          style={styles.icon}
          tintColor={INK}
        />
      </AppPressable>
    </View>
  );
}

/**
 * The margin keeps the bar clear of the status bar: with a height of 24 there, it reaches from 24
 * to 68.
 */
const styles = StyleSheet.create({
  bar: {
    height: 44,
    marginTop: statusBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  service: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  text: { fontSize: 14, color: INK },
  close: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 15, height: 15 },
});
