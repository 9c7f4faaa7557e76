/*
 * Lays the provider cells out in a wrapping grid with a closing line below, either in a card as
 * tall as its content or in one that scrolls and can be pulled. Both read the fund controller, so
 * they must stand inside a FundContext; outside one the hook throws.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { RefreshControl } from '@/platform/refreshControl';
import { AppTheme } from '@/theme/AppTheme';
import { ApiWalletItem } from './ApiWalletItem';
import { useFundController } from './FundContext';
import { card, fundLook } from './fundLook';

function Wallets() {
  const { gameApis } = useFundController().electron;
  return (
    <>
      <View style={styles.grid}>
        {gameApis.map((api) => (
          <ApiWalletItem key={api.apiId} item={api} />
        ))}
      </View>
      <Text style={styles.end}>{t('view.local.deposit.fund.noMoreData')}</Text>
    </>
  );
}

/** What the member has at each game provider. */
export function ApiWalletCard({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <ShadowBoxView style={[card, styles.card, style]}>
      <Wallets />
    </ShadowBoxView>
  );
}

/** The same, scrolling by itself; pulled down it loads all balances afresh. */
export function ApiWalletList() {
  // The spinner shows exactly as long as isPulled is true, so the state behind helper.pull() has
  // to end it, not this list.
  const { isPulled, helper } = useFundController();
  return (
    <ShadowBoxView style={[card, styles.card, styles.scrolling]}>
      <ScrollView
        contentContainerStyle={AppTheme.SKIN === 'wostrel' && styles.aboveFooter}
        refreshControl={<RefreshControl refreshing={isPulled} onRefresh={() => void helper.pull()} />}
      >
        <Wallets />
      </ScrollView>
    </ShadowBoxView>
  );
}

/**
 * The scrolling card needs flex: 1 to take the height left on the page. The 70 of aboveFooter is
 * slightly more than the footer bar's 65.
 */
const styles = StyleSheet.create({
  card: { marginVertical: 12, overflow: 'hidden' },
  scrolling: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 15, paddingHorizontal: 10 },
  end: { padding: 14, fontSize: 12, textAlign: 'center', color: fundLook.hint },
  aboveFooter: { paddingBottom: 70 },
});
