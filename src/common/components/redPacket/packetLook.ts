import { StyleSheet } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

const { WIDTH_PERCENT } = UIMacro;

export const PACKET = { width: 375 * WIDTH_PERCENT, height: 476 * WIDTH_PERCENT };

/** So far down reaches the packet's seal: what there is to read stands below. */
export const SEAL = 216 * WIDTH_PERCENT;

/** What the texts stand on: a red packet, or the dimmed screen where the server sends no picture. */
const GROUNDS = ['#c4161c', '#4d4d4d'] as const;

/** The texts of a packet, whatever it holds. */
export const packetTexts = StyleSheet.create({
  primary: { color: readable(AppTheme.RED_PACKET.primary ?? '#fff', ...GROUNDS) },
  white: { color: '#fff' },
  small: { fontSize: 16 * WIDTH_PERCENT, lineHeight: 24 * WIDTH_PERCENT, textAlign: 'center' },
  large: {
    fontSize: 24 * WIDTH_PERCENT,
    lineHeight: 34 * WIDTH_PERCENT,
    fontWeight: 'bold',
    textAlign: 'center',
  },
});
