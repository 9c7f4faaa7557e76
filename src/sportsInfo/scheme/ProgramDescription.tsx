/*
 * Draws the card with the expert's reasoning: a heading, the HTML text and a general notice under
 * it. The HTML is given the card's own background colour, so the two have to be changed together.
 * The component keeps no state and draws again from the string it is given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { infoSettings } from '../infoSettings';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { InfoHtml } from '../infoWidgetKit/InfoHtml';
import { theme } from '../theme/infoTheme';

/** Why the expert thinks so, and that it is the expert who does. */
export const ProgramDescription = ({ html }: { html: string }) => (
  <View style={styles.box}>
    <Text style={styles.title} role="heading" aria-level={3}>
      {t('view.info.program.programDescription')}
    </Text>
    <InfoHtml html={html} background={theme.themes_17} />
    <View style={styles.tip}>
      <CacheableImage
        uri={infoSettings._onGetimgUrl('icon-common-tip', true)}
        defaultImage={theme.COMMON_IMG_NOTICE}
        placeholder={false}
        style={styles.icon}
      />
      <Text style={styles.text}>{t('view.info.common.articleTip')}</Text>
    </View>
  </View>
);

/**
 * The icon's top margin of 2 centres its 14 on the first text line of 18, also when the notice
 * wraps.
 */
const styles = StyleSheet.create({
  box: { marginTop: 12, padding: 12, gap: 8, borderRadius: 14, backgroundColor: theme.themes_17 },
  title: { fontSize: 15, fontWeight: 'bold', color: theme.themes_15 },
  tip: { flexDirection: 'row', gap: 6 },
  icon: { width: 14, height: 14, marginTop: 2 },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: theme.themes_8 },
});
