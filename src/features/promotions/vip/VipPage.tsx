/*
 * Loads the member's VIP record and the general detail separately and builds the page from both.
 * The record is essential: until it is there, AnswerPhase stands in for the content. The detail
 * may be late or fail, which costs only the parts that need it and offers a retry at the bottom. A
 * claim goes from a reward's button through claimReward to the store, and the reloaded record then
 * redraws the page.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LongPage } from '@/common/components/longPage/LongPage';
import { playWelcome } from '@/common/device/playWelcome';
import { claim } from '@/common/tools/claim';
import type { ScreenProps } from '@/containers/createContainer';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { AppTheme } from '@/theme/AppTheme';
import { isDarkInk } from '@/theme/engine/contrast';
import { VipContainer } from '../promotionContainers';
import { VipGradeSection } from './VipGradeSection';
import { VipHead } from './VipHead';
import { VipLevelRewards } from './VipLevelRewards';
import { VipLineBlock } from './VipLineBlock';
import { HAS_HIDDEN_TOTALS, VipTotals } from './VipTotals';
import { HEAD_INK, TITLE } from './vipInk';

/**
 * The header's icons follow the ink of its title. This is settled once at load, because the theme
 * colour is a constant here.
 */
const hasDarkInk = isDarkInk(HEAD_INK);

/** The member's VIP grade with its gifts, and the way up from there. */
function VipView({ store }: ScreenProps<typeof VipContainer>) {
  const privilege = useAnswer(store.getVipPrivilege);
  const detail = useAnswer(store.getVipDetail);
  // The content hangs on the data alone, so whatever record is held stays on screen. A grade code
  // of 0 hides the level rewards, and without a next grade the ladder is left out.
  const record = privilege.data;
  useEffect(() => void playWelcome('vip'), []);

  async function claimReward(transactionWay: string) {
    const call = () => store.setApplyStatus({ 'search.transactionWay': transactionWay });
    // A refused claim reloads as well, since the reward's state may have changed on the server. It
    // takes the onFailed path, and the success toast below is for granted claims only. That toast
    // appears just when the reload yields nothing truthy, because otherwise the redrawn button
    // already tells the outcome.
    const granted = await claim('vipGift', call, { onFailed: () => void privilege.reload() });
    // The reward's button says what has come of it, if it is drawn anew.
    if (granted && !(await privilege.reload())) AppToast.success(t('view.local.vip.success'));
  }

  // Built once and placed in one of two spots: at the top of the sheet or, for operators with
  // hidden totals, below the grades. Both spots test the same constant, so the totals are never
  // drawn twice.
  const totals = record ? <VipTotals record={record} vipDetailList={detail.data} /> : null;
  return (
    <View style={styles.screen}>
      <NavHeader
        hasBackgroundColor={AppTheme.VIP_HEADER_BG}
        angle={90}
        darkIcon={hasDarkInk}
        isFormRegister={!hasDarkInk}
      >
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.vip.title')}
        </Text>
      </NavHeader>
      {record ? (
        <LongPage>
          <VipHead record={record} />
          <View style={styles.sheet}>
            {HAS_HIDDEN_TOTALS ? null : totals}
            {figureIn(record.vipGradCode) === 0 ? null : (
              <VipLevelRewards
                vipGradsCurrent={recordsIn(record.vipGradsCurrent)}
                onClaim={(way) => void claimReward(way)}
              />
            )}
            {record.nextVipGrad ? (
              <>
                <VipLineBlock />
                <VipGradeSection record={record} detail={detail.data} />
              </>
            ) : null}
            {HAS_HIDDEN_TOTALS ? <View style={styles.totals}>{totals}</View> : null}
            <VipLineBlock />
            <View style={styles.details}>
              <Text style={styles.heading} role="heading">
                {t('view.local.vip.vipDetail')}
              </Text>
              {detail.phase === 'failed' ? (
                <AppPressable onPress={() => void detail.reload()} hitSlop={12}>
                  <Text style={[styles.text, styles.retry]}>{t('view.local.home.pleaseClickRetry')}</Text>
                </AppPressable>
              ) : (
                <Text style={styles.text}>{detail.data?.vipIntroduction}</Text>
              )}
            </View>
          </View>
        </LongPage>
      ) : (
        <AnswerPhase answer={privilege} />
      )}
    </View>
  );
}

/**
 * This runs before the styles below have their value, which works because the view reads them only
 * when it renders.
 */
export default VipContainer(VipView);

/**
 * The sheet's negative margin slides its rounded corners over the bottom of the head, so that the
 * head's colour shows behind them. It belongs together with the head's bottom padding: of those
 * 44, 24 stay visible.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.VIP_PRIMARY_BGC_COLOR },
  title: { fontSize: 18, textAlign: 'center', color: HEAD_INK },
  sheet: {
    marginTop: -20,
    paddingTop: 22,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: AppTheme.VIP_PRIMARY_BGC_COLOR,
  },
  totals: { marginTop: 12 },
  details: { gap: 10, paddingHorizontal: 16, paddingBottom: 28 },
  heading: { fontSize: 16, fontWeight: 'bold', color: TITLE },
  text: { fontSize: 13, lineHeight: 21, color: TITLE },
  retry: { textDecorationLine: 'underline' },
});
