/*
 * Lays out the drawer from top to bottom and chooses its body by one flag, user.isLogin. A member
 * gets a panel with the main balance above a scrolling list of provider wallets, a visitor gets a
 * prompt to log in, and both get the footer. The data comes down from DrawerContainer as props, so
 * nothing is fetched here.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SimpleList } from '@/common/components/SimpleList';
import type { ScreenProps } from '@/containers/createContainer';
import { useLanguage } from '@/core/i18n/useLanguage';
import { UIMacro } from '@/core/screenMetrics';
import { DrawerContainer } from '@/features/shell/shellContainers';
import { DrawerFooter } from './DrawerFooter';
import { DrawerLoginPrompt } from './DrawerLoginPrompt';
import { DrawerUserPanel } from './DrawerUserPanel';
import { DrawerWalletRow } from './DrawerWalletRow';

/** The menu beside the tabs: the member's money everywhere, and the way out. */
function DrawerView({ redux: { user, config, electron } }: ScreenProps<typeof DrawerContainer>) {
  // The value goes unused. The footer and the login prompt translate while they render and have no
  // language hook of their own, so they rely on this component rendering again.
  useLanguage();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.drawer, { paddingBottom: bottom }]}>
      {user.isLogin ? (
        <>
          <DrawerUserPanel {...user} showVip={config.showVip} />
          <SimpleList
            data={electron.gameApis}
            renderItem={({ item }) => <DrawerWalletRow wallet={item} />}
            style={styles.list}
            // Its rows are no buttons: without a stop of its own, no key would scroll it.
            tabIndex={0}
            showsVerticalScrollIndicator={false}
          />
        </>
      ) : (
        <DrawerLoginPrompt />
      )}
      <DrawerFooter isLogin={user.isLogin} />
    </View>
  );
}

export default DrawerContainer(DrawerView);

/**
 * In a drawer 250 units wide, a centred list of 225 leaves 12.5 on either side, the same as the
 * side padding of DrawerUserPanel.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, justifyContent: 'space-between' },
  list: { width: 225 * UIMacro.WIDTH_PERCENT, alignSelf: 'center' },
});
