import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { appEvents } from '@/core/events';
import { statusBarHeight } from '@/core/screenMetrics';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { BRAND_BAR } from '@/theme/ink';
import { useMineController } from '../MineContext';
import { MineBalance } from './MineBalance';
import { MineHeader } from './MineHeader';
import { MineUserCard } from './MineUserCard';

/** So far the card below reaches into the coloured block. */
export const OVERLAP = 46;

/** The coloured block at the top: who is here, what they have, and what is waiting for them. */
export function MineHeaderPanel() {
  const { user, unread, unreadCount, redux } = useMineController();
  useEffect(() => {
    if (!user.isLogin) return;
    void unreadCount();
    return appEvents.on('unReadCount', () => void unreadCount());
  }, [user.isLogin, unreadCount]);
  return (
    <View style={[styles.panel, redux.config.showCheckIn && styles.aboveSign]}>
      <StatusBar barStyle={BRAND_BAR} />
      <MineHeader messagesUnread={user.isLogin ? unread.total : 0} />
      <MineUserCard />
      <MineBalance />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingTop: statusBarHeight,
    paddingHorizontal: 15,
    paddingBottom: OVERLAP + 8,
    ...gradientFill(AppTheme.COLOR_1, 249),
  },
  /** The button for the daily sign-in stands on the card's edge. */
  aboveSign: { paddingBottom: OVERLAP + 34 },
});
