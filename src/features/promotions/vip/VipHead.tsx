/*
 * Shows the member's badge and grade name over a background image and, if there is a next grade, a
 * progress bar between the two level numbers. Everything comes from the one record, and nothing is
 * kept between renders. The same whole percentage sets the width of the filled part and the value
 * told to screen readers, so the two cannot drift apart.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { VipPrivilegeData } from '@/api/vip';
import { gradientFill } from '@/common/components/gradientFill';
import { figureIn } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { badgeOf } from './vipGrades';
import { HEAD_INK } from './vipInk';

/** The member's grade, and how far it is to the next one. */
export function VipHead({ record }: { record: VipPrivilegeData }) {
  const { vipGrad, vipGradCode, nextVipGrad, nextVipGradCode, progressBar } = record;
  // The site's figure is a share from 0 to 1. It is clamped before it is scaled, so 0.426 gives
  // 43, 1.3 gives 100 and a missing figure gives 0. Without the clamp the reported value could
  // leave the declared range of 0 to 100.
  const percent = Math.round(Math.min(1, Math.max(0, figureIn(progressBar) ?? 0)) * 100);
  return (
    <View style={styles.head}>
      <Image source={AppTheme.VIP_TOP_BG} style={styles.light} resizeMode="stretch" />
      <Image source={badgeOf(vipGradCode)} style={styles.badge} />
      <Text style={styles.grade}>{t('view.local.vip.privilege.currentVip')(` ${vipGrad || 'VIP0'}`)}</Text>
      {nextVipGrad ? (
        <View style={styles.progress}>
          <Text style={styles.level}>{`Lv.${vipGradCode ?? 0}`}</Text>
          <View
            style={styles.bar}
            role="progressbar"
            aria-label={nextVipGrad}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
          >
            <View style={[styles.filled, { width: `${percent}%` }]} />
          </View>
          <Text style={styles.level}>{`Lv.${nextVipGradCode ?? ''}`}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The light image is taken out of the flow and starts 26 above the head, so overflow has to stay
 * hidden to cut it off at the edges. The bottom padding leaves room for the sheet that VipPage
 * pulls up by 20.
 */
const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 44,
    overflow: 'hidden',
    ...gradientFill(AppTheme.VIP_HEADER_BG),
  },
  light: { position: 'absolute', top: -26, width: '100%', height: 324 },
  badge: { width: 176, height: 136 },
  grade: { marginTop: 8, fontSize: 16, fontWeight: 'bold', color: HEAD_INK },
  progress: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginTop: 14,
  },
  level: { fontSize: 13, color: HEAD_INK },
  bar: {
    width: '65%',
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: changeOpacity(HEAD_INK, 0.35),
  },
  filled: { height: '100%', borderRadius: 4, backgroundColor: HEAD_INK },
});
