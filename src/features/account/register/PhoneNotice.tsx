/*
 * Shows the site's notice as a bar of scrolling text with a cross at its end. The cross sets a
 * local state, after which the component renders nothing.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ScrollingText } from '@/common/components/ScrollingText';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

/** What the site has to say about phone numbers, until the member puts it away. */
export function PhoneNotice({ text }: { text: string }) {
  // Lives as long as the mounted component: a new text doesn't bring a closed bar back, but
  // mounting the page again does.
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <View style={styles.bar}>
      <ScrollingText text={text} style={styles.text} />
      <AppPressable
        style={styles.close}
        onPress={() => setOpen(false)}
        hitSlop={4}
        aria-label={t('view.local.lineDetection.close')}
      >
        <Image
          source={require('@/images/pop_up_icon_close_black.webp')}
          style={styles.cross}
          resizeMode="contain"
        />
      </AppPressable>
    </View>
  );
}

/**
 * Worked out once, when the module loads, and shared by the text and the cross, so both are fitted
 * to the bar's background together.
 */
const textColour = readable(AppTheme.NOTICE_FONT_COLOR, AppTheme.NOTICE_BG_COLOR);

const styles = StyleSheet.create({
  bar: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    marginBottom: 12,
    borderRadius: 8,
    backgroundColor: AppTheme.NOTICE_BG_COLOR,
  },
  text: { fontSize: 12, color: textColour },
  close: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 11, height: 11, tintColor: textColour },
});
