/*
 * Draws one provider's cell in a grid: its name with a collect button, its balance and, where a
 * status is set, that status laid over the cell. The cell keeps no state of its own. A press hands
 * the provider's apiId to the shared helper, and the icon follows the progress that comes back
 * through the fund controller.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ApiWalletRecord } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { SumText } from '@/common/components/SumText';
import { TurningIcon } from '@/common/components/TurningIcon';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { WIDTH_PERCENT } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { useFundController } from './FundContext';
import { fundLook } from './fundLook';

/** What the member has at one game provider, and the way to bring it back from there. */
export function ApiWalletItem({ item }: { item: ApiWalletRecord }) {
  // These flags belong to the whole page, not to this cell. isFreezing disables the button and
  // swaps its icon, collecting turns the icon of the one provider whose apiId it holds, and
  // isRecycling turns the icon in every cell that isn't disabled. Only isFreezing blocks a press,
  // so one made during a collection still reaches the helper.
  const { isFreezing, isRecycling, collecting, helper } = useFundController();
  const { apiId, apiName, balance, status, disabled } = item;
  // The status is both flag and text: 'stopped' fades the name and the balance and is written over
  // them, while an empty or absent status leaves the cell plain.
  const isStopped = Boolean(status);
  // A balance is formatted only if it begins with a digit, after optional spaces and a sign. So
  // '1234.5' shows as 1,234.50, while 'n/a' or a missing balance leaves the place empty.
  return (
    <View style={styles.cell}>
      <View style={[styles.line, isStopped && styles.faint]}>
        <Text style={[styles.name, isFreezing && styles.frozen]} numberOfLines={2}>
          {apiName}
        </Text>
        {apiName ? (
          <AppPressable
            disabled={isFreezing}
            onPress={() => void helper.collect(apiId)}
            hitSlop={12}
            aria-label={`${t('view.local.deposit.fund.sync')} ${apiName}`}
          >
            {isFreezing ? (
              <Image
                source={require('@/images/wallet/frozen.webp')}
                style={styles.icon}
                tintColor={fundLook.hint}
              />
            ) : (
              <TurningIcon
                source={require('@/images/drawer/refresh.webp')}
                style={styles.icon}
                tintColor={fundLook.money}
                isTurning={collecting === apiId || (isRecycling && !disabled)}
                isBackwards
              />
            )}
          </AppPressable>
        ) : null}
      </View>
      <SumText style={[styles.balance, isFreezing && styles.frozen, isStopped && styles.faint]}>
        {/^\s*[+-]?\d/.test(String(balance)) ? formatMoney(balance) : ''}
      </SumText>
      {isStopped ? (
        <View style={styles.stopped}>
          <Image
            source={require('@/images/wallet/stopped.webp')}
            style={styles.stripes}
            resizeMode="stretch"
          />
          <Text style={styles.status} numberOfLines={2}>
            {status}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * A third of the width puts three cells in each row of the wrapping grid. The stopped layer covers
 * the cell but takes no touches, so the collect button beneath it can still be pressed.
 */
const styles = StyleSheet.create({
  cell: {
    width: '33.33%',
    minHeight: 58,
    paddingVertical: 6,
    justifyContent: 'center',
    paddingHorizontal: 3,
    gap: 4,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Long names break rather than push the button out of the cell.
  name: { flexShrink: 1, minWidth: 0, fontSize: 13 * Math.min(WIDTH_PERCENT, 1), color: fundLook.title },
  icon: { width: 15, height: 15 },
  balance: {
    // The next provider's begins right behind it.
    marginRight: 6,
    fontSize: 14,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    color: onPage(AppTheme.FUND_API_ITEM_COLOR ?? AppTheme.MAIN_TXT_COLOR),
  },
  frozen: { color: fundLook.hint },
  faint: { opacity: 0.3 },
  stopped: {
    position: 'absolute',
    top: 3,
    right: 3,
    bottom: 3,
    left: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  stripes: { position: 'absolute', width: '100%', height: '100%' },
  status: {
    fontSize: 12,
    fontWeight: '600',
    textAlign: 'center',
    color: onPage(AppTheme.FUND_API_DISABLED_FONT_COLOR),
  },
});
