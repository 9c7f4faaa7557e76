import { type ReactNode, useContext, useMemo } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** As high as the phone's own bar at the bottom: the last thing on a page that reaches down to it. */
export function LowerInset() {
  const height = useContext(SafeAreaInsetsContext)?.bottom;
  return height ? <View style={{ height }} /> : null;
}

/** Holds what stands above a tab bar, or above a `LowerInset`, and needs none of its own. */
export function AboveLowerInset({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  const rest = useMemo(() => insets && { ...insets, bottom: 0 }, [insets]);
  return <SafeAreaInsetsContext value={rest}>{children}</SafeAreaInsetsContext>;
}
