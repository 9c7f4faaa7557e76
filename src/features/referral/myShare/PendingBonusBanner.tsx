/*
 * Draws a picture with a title, a sum and a claim button laid over it. It keeps no state and asks
 * nothing of the server: the sum, whether it can be claimed and what a press does all come from
 * the parent. The picture is positioned absolutely and comes first among the children, so it takes
 * no room in the column and the rest is drawn on top of it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { moneyFont } from '@/platform/moneyFont';
import { ClaimButton } from '../ClaimButton';

interface Props {
  /**
   * When absent, it is drawn as a formatted zero.
   */
  sum?: Amount;
  canReceive: boolean;
  onReceive: () => void;
}

/**
 * Box, picture and gaps are multiples of this, so they scale together.
 */
const unit = UIMacro.WIDTH_PERCENT;

/** What the member's friends have brought and waits to be taken. */
export function PendingBonusBanner({ sum, canReceive, onReceive }: Props) {
  return (
    <View style={styles.banner}>
      <Image
        source={require('@/images/share/promotion_img_dividendbackground.webp')}
        style={styles.picture}
      />
      <Text style={styles.title}>{t('view.local.nationalPromotion.pendingBonusText')}</Text>
      <SumText style={styles.sum}>{formatMoney(sum || 0)}</SumText>
      <ClaimButton disabled={!canReceive} onPress={onReceive} />
    </View>
  );
}

// The picture is the same in every theme, and so is what is written on it.
const styles = StyleSheet.create({
  banner: {
    width: 343 * unit,
    height: 142 * unit,
    alignSelf: 'center',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 6 * unit,
    paddingLeft: 20 * unit,
    paddingRight: 130 * unit,
  },
  picture: { position: 'absolute', left: 0, width: 343 * unit, height: 142 * unit, borderRadius: 12 * unit },
  title: { fontSize: 14, color: '#ffffff' },
  sum: { fontSize: 20 * unit, fontFamily: moneyFont, color: '#ffffff' },
});
