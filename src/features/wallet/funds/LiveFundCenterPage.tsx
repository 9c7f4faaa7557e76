/*
 * Puts the live fund page together. `useFundPage` joins the store with the progress of its helper,
 * and `FundContext` hands the result to the header, the cards and the footer, so these take no
 * money data as props.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl';
import { AppTheme } from '@/theme/AppTheme';
import { FundContainer } from '../walletContainers';
import { ApiWalletCard } from './ApiWalletList';
import { FundContext, type FundProps } from './FundContext';
import { FundFooter } from './FundFooter';
import { FundHeader } from './FundHeader';
import { FundWalletCard } from './FundWalletCard';
import { HandlingFundsLine } from './HandlingFundsLine';
import { useFundPage } from './useFundPage';

/** The fund page of the live-streaming edition: it scrolls as a whole, under buttons that stay. */
function LiveFundCenterView({ store }: FundProps) {
  const page = useFundPage(store);
  // `helper.pull` sets `isPulled` while the balances load and clears it afterwards, which is what
  // starts and stops the spinner. A second pull meanwhile does nothing.
  const { isPulled, helper } = page;
  return (
    <FundContext value={page}>
      <View style={styles.page}>
        <ScrollView
          contentContainerStyle={styles.content}
          refreshControl={<RefreshControl refreshing={isPulled} onRefresh={() => void helper.pull()} />}
        >
          <FundHeader />
          <FundWalletCard />
          <HandlingFundsLine />
          <ApiWalletCard style={styles.aboveFooter} />
        </ScrollView>
        <FundFooter kind="live" />
      </View>
    </FundContext>
  );
}

export const LiveFundCenterPage = FundContainer(LiveFundCenterView);

/**
 * The 120 below the last card lets it scroll up clear of the page's lower edge, where the buttons
 * are.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  content: { alignItems: 'center' },
  aboveFooter: { paddingBottom: 120 },
});
