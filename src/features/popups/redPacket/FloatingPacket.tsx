/*
 * Draws the red packet's picture with a small cross in its corner, as two separate buttons. It
 * keeps no state: the caller decides what a press does and whether the icon is still there.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';

interface Props {
  uri?: string;
  onPress: () => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The icon at the edge of a page. */
export function FloatingPacket({ uri, onPress, onClose, style }: Props) {
  // The cross comes after the picture and so lies above it where they overlap. Its touch area of
  // 18 + 2 × 13 = 44 points makes the small image easier to hit. The caller's `style` comes last
  // and can override the place.
  return (
    <View style={[styles.place, style]}>
      <AppPressable onPress={onPress} aria-label={t('view.local.redPacket.chanceForPrizeDrawing')}>
        <RemoteImage uri={uri} style={styles.icon} resizeMode="contain" placeholder={false} />
      </AppPressable>
      <AppPressable
        style={styles.close}
        onPress={onClose}
        hitSlop={13}
        aria-label={t('view.local.lineDetection.close')}
      >
        <Image source={require('@/images/redPacket/float_close.webp')} style={styles.cross} />
      </AppPressable>
    </View>
  );
}

const SIZE = 100 * UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 20, bottom: 0, zIndex: 10 },
  icon: { width: SIZE, height: SIZE },
  close: { position: 'absolute', top: 0, right: 0 },
  cross: { width: 18, height: 18 },
});
