/*
 * Shows what a claim brought: a picture, a line of words and the amount as money. Daily rewards
 * and gifts share it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import type { Won } from './DailySign';

/** What the member has just been given. */
export function SignSuccess({ won: { days, amount } }: { won: Won }) {
  // `days` tells the two kinds apart. A ten-day gift comes as { days: 10, amount: 38 }, and its
  // text is a function that takes the number; a daily reward has no `days` and gets fixed words.
  return (
    <View style={styles.panel}>
      <Image source={require('@/images/sign/success.webp')} style={styles.picture} resizeMode="contain" />
      <Text style={styles.title}>
        {days ? t('view.local.home.sign.continueSignDay')(days) : t('view.local.home.sign.signSuccessTips')}
      </Text>
      <Text style={styles.amount}>{formatMoney(amount)}</Text>
    </View>
  );
}

const { WIDTH_PERCENT } = UIMacro;

const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingHorizontal: 20 * WIDTH_PERCENT },
  picture: { width: 190 * WIDTH_PERCENT, height: 130 * WIDTH_PERCENT },
  title: { marginTop: 8, fontSize: 15 * WIDTH_PERCENT, textAlign: 'center', color: '#333' },
  amount: { marginTop: 4, fontSize: 26 * WIDTH_PERCENT, fontWeight: 'bold', color: '#E02020' },
});
