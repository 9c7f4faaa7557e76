/*
 * Tells that the packets are gone and when the next ones can be opened. It offers nothing to press
 * and draws only text, which its parent places on the packet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { packetTexts } from './packetLook';

const { WIDTH_PERCENT } = UIMacro;

/** Nothing is left to open. */
export function EndState({ nextLotteryTime }: { nextLotteryTime: string }) {
  // The time is shown just as it comes, without formatting. An empty string counts as no time,
  // which is why `||` stands here and not `??`: the label then says that there is none.
  return (
    <>
      <Text style={[packetTexts.large, packetTexts.primary]}>
        {t('view.local.redPacket.theRedPackHasGone')}
      </Text>
      <Text style={[packetTexts.small, packetTexts.white]}>
        {t('view.local.redPacket.theNextTimeOpenRedPackTime')}
      </Text>
      <View style={styles.label}>
        <Text style={[packetTexts.small, packetTexts.white]}>
          {nextLotteryTime || t('view.local.redPacket.none')}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  label: {
    marginTop: 12 * WIDTH_PERCENT,
    paddingHorizontal: 20 * WIDTH_PERCENT,
    paddingVertical: 6 * WIDTH_PERCENT,
    borderRadius: 20 * WIDTH_PERCENT,
    backgroundColor: AppTheme.RED_PACKET.bg,
  },
});
