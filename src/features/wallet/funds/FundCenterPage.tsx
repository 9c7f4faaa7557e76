/*
 * Stacks the header, wallet card, money on its way, provider list and footer into one page.
 * useFundPage is called once at the top and its result shared through FundContext, so the parts
 * act on the same helper and progress.
 */
import { StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { LowerInset } from '@/common/components/LowerInset';
import { AppTheme } from '@/theme/AppTheme';
import { operatorHas } from '@/theme/operatorTraits';
import { FundContainer } from '../walletContainers';
import { ApiWalletList } from './ApiWalletList';
import { FundContext, type FundProps } from './FundContext';
import { FundFooter } from './FundFooter';
import { FundHeader } from './FundHeader';
import { FundWalletCard } from './FundWalletCard';
import { HandlingFundsLine } from './HandlingFundsLine';
import { LiveFundCenterPage } from './LiveFundCenterPage';
import { useFundPage } from './useFundPage';

/** Where the member's money is, and the ways to bring it together. */
function FundCenterView({ store }: FundProps) {
  return (
    <FundContext value={useFundPage(store)}>
      <View style={styles.page}>
        <FundHeader />
        <FundWalletCard />
        <HandlingFundsLine />
        <ApiWalletList />
        <FundFooter kind={operatorHas('floatingFunds') ? 'floating' : 'standard'} />
        <View style={styles.belowFooter}>
          <LowerInset />
        </View>
      </View>
    </FundContext>
  );
}

/**
 * The choice is made once, when the module loads, and holds for all later openings.
 */
export default operatorHas('liveRooms') ? LiveFundCenterPage : FundContainer(FundCenterView);

/**
 * The page centres its children, so the strip below the footer has to stretch itself; it carries
 * the footer's colour on through the lower inset.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  belowFooter: { alignSelf: 'stretch', backgroundColor: AppTheme.FUND_BOTTOM_COLOR },
});
