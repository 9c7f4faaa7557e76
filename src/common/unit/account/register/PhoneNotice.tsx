/*
 * Shows a scrolling line of text with a button that closes it. The choice lives in the component's
 * own state: a new text doesn't open a closed bar again, but a fresh mount does.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ScrollingText } from '@/common/components/ScrollingText';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';

/** What the site has to say about phone numbers, until the member puts it away. */
export function PhoneNotice({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return null;
  return (
    <View style={styles.bar}>
      <ScrollingText text={text} style={styles.text} />
      <Pressable
        style={styles.close}
        onPress={() => setOpen(false)}
        role="button"
        aria-label={t('view.local.lineDetection.close')}
      >
        <Image source={cross} style={styles.cross} resizeMode="contain" />
      </Pressable>
    </View>
  );
}

/**
 * Both paths are written out in full because the bundler has to find them without running the
 * code.
 */
const cross = AppTheme.DARKCOLOR
  ? require('@/images/pop_up_icon_close_white.webp')
  : require('@/images/pop_up_icon_close_black.webp');

/**
 * The right side needs no padding: the 11 wide cross, centred in its 36 wide button, already has
 * 12.5 free beside it.
 */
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
  text: { fontSize: 12, color: AppTheme.NOTICE_FONT_COLOR },
  close: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 11, height: 11 },
});
