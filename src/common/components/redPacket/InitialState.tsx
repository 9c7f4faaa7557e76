/*
 * Covers the whole packet with one pressable area and writes on it how many draws are left. It
 * neither counts nor checks the draws: a press just calls `onRedPacketOpen`.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppPressable } from '../AppPressable';
import { packetTexts, SEAL } from './packetLook';

const { WIDTH_PERCENT } = UIMacro;

/** The sealed packet, which a tap opens, be it on the seal or on the paper. */
export function InitialState({
  drawTimes,
  onRedPacketOpen,
}: {
  drawTimes: number;
  onRedPacketOpen: () => void;
}) {
  // The translated pieces are trimmed and the spaces set here, so the count has one space on each
  // side whatever the translations bring along.
  return (
    <AppPressable style={styles.opening} onPress={onRedPacketOpen}>
      <Text style={[packetTexts.small, packetTexts.primary]}>
        {t('view.local.redPacket.doYouHave').trim()}
        <Text style={styles.count}>{` ${drawTimes} `}</Text>
        {`${t('view.local.redPacket.number').trim()} ${t('view.local.redPacket.chanceForPrizeDrawing')}`}
      </Text>
    </AppPressable>
  );
}

/**
 * The padding on top moves the text below the seal, while the area itself still reaches over it
 * and takes the taps there.
 */
const styles = StyleSheet.create({
  opening: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: SEAL,
    paddingHorizontal: 60 * WIDTH_PERCENT,
    borderRadius: 20 * WIDTH_PERCENT,
  },
  count: { color: '#ffcd07', fontWeight: 'bold' },
});
