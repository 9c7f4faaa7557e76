import { Image, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { moneyFont } from '@/platform/moneyFont';

interface Props {
  sum?: Amount;
  canReceive: boolean;
  onReceive: () => void;
}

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
      <Text style={styles.sum}>{formatMoney(sum || 0)}</Text>
      <AppPressable
        style={[styles.button, !canReceive && styles.disabled]}
        hitSlop={6}
        disabled={!canReceive}
        onPress={onReceive}
      >
        <Text style={styles.buttonText}>{t('view.local.nationalPromotion.receive')}</Text>
      </AppPressable>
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
  button: {
    minWidth: 88,
    minHeight: 32,
    marginTop: 4 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 16,
    backgroundColor: '#ffd666',
  },
  disabled: { opacity: 0.5 },
  buttonText: { fontSize: 14, fontWeight: '600', color: '#4a2600' },
});
