/*
 * Greets a visitor at the top of the drawer and offers a button that closes the drawer and brings
 * up the login dialog. It keeps no state and takes no props; whether it is shown is decided by
 * DrawerView.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useRightDrawer } from '@/common/components/rightDrawer';
import { t } from '@/core/i18n/i18n';
import { openLoginDialog } from '@/core/navigation/entrance';
import { statusBarHeight } from '@/core/screenMetrics';
import { drawerLook } from './drawerLook';

/** What a visitor finds in the member's place. */
export function DrawerLoginPrompt() {
  const { closeRightDrawer } = useRightDrawer();
  // Closing comes first, so the dialog is asked for when the drawer has already been told to go.
  const signIn = () => {
    closeRightDrawer();
    openLoginDialog();
  };
  return (
    <View style={styles.block}>
      <Text style={styles.text}>{t('view.local.home.leftSidebar.welcomePleaseLogInFirst')}</Text>
      <AppPressable style={styles.button} onPress={signIn}>
        <Text style={styles.label}>{t('view.local.home.leftSidebar.usersLogin')}</Text>
      </AppPressable>
    </View>
  );
}

/**
 * The status bar's height counts in both minHeight and paddingTop, so the room below it stays the
 * same: with a bar of 24, the block is at least 145 high and 121 remain.
 */
const styles = StyleSheet.create({
  block: {
    minHeight: 121 + statusBarHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    borderBottomWidth: 1,
    borderBottomColor: drawerLook.line,
  },
  text: { fontSize: 14, textAlign: 'center', color: drawerLook.text },
  button: { paddingHorizontal: 28, paddingVertical: 8, borderRadius: 20, backgroundColor: drawerLook.button },
  label: { fontSize: 14, color: drawerLook.text },
});
