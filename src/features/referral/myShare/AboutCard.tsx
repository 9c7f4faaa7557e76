/*
 * Shows the programme's text in a card that folds. Pressing the head flips one local flag, which
 * sets the number of lines, the direction of the arrow and the expanded state told to screen
 * readers.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { ReferralCard } from '../ReferralCard';

/** What the site says about the programme: two lines of it, until the member wants it all. */
export function AboutCard({ text }: { text: string }) {
  // Held only in this component, so the text is folded again after a new mount.
  const [isOpen, setOpen] = useState(false);
  // An undefined numberOfLines lifts the limit, so the open card grows to the length of the text.
  return (
    <ReferralCard>
      <AppPressable
        style={styles.head}
        hitSlop={10}
        aria-expanded={isOpen}
        onPress={() => setOpen((last) => !last)}
      >
        <Text style={styles.title}>{t('view.local.nationalPromotion.about')}</Text>
        <View style={isOpen && styles.turned}>
          <ArrowIcon vertical />
        </View>
      </AppPressable>
      <Text style={styles.text} numberOfLines={isOpen ? undefined : 2}>
        {text}
      </Text>
    </ReferralCard>
  );
}

/**
 * The title may shrink, which keeps a long translation from pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  title: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  turned: { transform: [{ rotate: '180deg' }] },
  text: { fontSize: 13, lineHeight: 21, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});
