import { StyleSheet, Text, View } from 'react-native';
import type { ApiWalletRecord } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { drawerLook } from './drawerLook';

/** What the member has at one game provider, or why that can't be told. */
export function DrawerWalletRow({ wallet: { apiName, balance, status } }: { wallet: ApiWalletRecord }) {
  return (
    <View style={styles.row}>
      <Text style={styles.name} numberOfLines={1}>
        {apiName}
      </Text>
      <Text
        style={[styles.balance, status ? styles.status : Number(balance) ? styles.something : undefined]}
        numberOfLines={1}
      >
        {status || formatMoney(balance)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 35,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: drawerLook.thinLine,
  },
  name: { flexShrink: 1, fontSize: 12, color: drawerLook.text },
  balance: { fontSize: 12, fontVariant: ['tabular-nums'], color: drawerLook.text },
  /** So that the eye finds the providers where there is money. */
  something: { fontWeight: '700' },
  status: { color: drawerLook.money },
});
