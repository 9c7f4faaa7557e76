/*
 * Lays out the deposit page: a header where one is needed, and below it either the guest's view or
 * the deposit desk. The container supplies the store with the member, the navigation history and
 * the place among the money pages. This view only chooses between the parts and hands the store on
 * to them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';
import type { MoneyPageProps } from '../saving/SavingPage';
import { V7DepositContainer } from '../walletContainers';
import { DepositDesk } from './DepositDesk';
import { GuestDeposit } from './GuestDeposit';

/** Paying in: the first of the money pages, or a page of its own. */
function DepositCenterView({ store }: ScreenProps<typeof V7DepositContainer, MoneyPageProps>) {
  const { index, history, user } = store;
  const { isHeader, title } = paramsOf(history, 'depositPage');
  // Compared with undefined because 0 is a real place, that of the first money page.
  const isAlone = index === undefined;
  // A page of its own gets a header with a back button. Among the money pages there is a header
  // only if `isHeader` asks for it, and then without that button. A guest who has
  // `hasPermissionPwd` set gets the desk like any member.
  return (
    <View style={styles.page}>
      {isHeader || isAlone ? (
        <NavHeader backButton={isAlone}>
          <Text style={styles.title} numberOfLines={1} role="heading">
            {title || t('view.local.deposit.deposit.title')}
          </Text>
        </NavHeader>
      ) : null}
      {user.guestPlayer && !user.hasPermissionPwd ? (
        <GuestDeposit index={index} history={history} />
      ) : (
        <DepositDesk store={store} />
      )}
    </View>
  );
}

export default V7DepositContainer<MoneyPageProps>(DepositCenterView);

const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
});
