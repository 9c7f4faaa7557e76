/*
 * Draws the strip at the top of a dialog: one centred line of title on a gradient built from the
 * header fill. Sizes scale with WIDTH_PERCENT, and the title's colour is worked out together with
 * the fill behind it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';
import { gradientFill } from '../gradientFill';

const { WIDTH_PERCENT } = UIMacro;

/** The title bar of a dialog. */
export function ModalHeader({ title }: { title: string }) {
  return (
    <View style={styles.bar}>
      <Text style={styles.title} numberOfLines={1} role="heading">
        {title}
      </Text>
    </View>
  );
}

/**
 * Built once when the module loads, so the theme and the operator's traits are read then, not at
 * each render.
 */
const styles = StyleSheet.create({
  bar: {
    height: 55 * WIDTH_PERCENT,
    justifyContent: 'center',
    paddingHorizontal: 12 * WIDTH_PERCENT,
    borderTopLeftRadius: 10 * WIDTH_PERCENT,
    borderTopRightRadius: 10 * WIDTH_PERCENT,
    ...gradientFill(HEADER_FILL, operatorHas('liveRooms') ? 90 : 249),
  },
  title: {
    fontSize: 19 * WIDTH_PERCENT,
    textAlign: 'center',
    color: inkOn(HEADER_FILL, AppTheme.MODAL_HEADER_FONT_COLOR),
  },
});
