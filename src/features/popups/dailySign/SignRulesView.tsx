import { StyleSheet, View } from 'react-native';
import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { UIMacro } from '@/core/screenMetrics';

/** The site's rules for the daily sign-in. They scroll within the panel. */
export function SignRulesView({ contentHtml }: { contentHtml: string }) {
  return (
    <View style={styles.rules}>
      <HtmlView staticHtml={siteHtml(contentHtml)} isFull />
    </View>
  );
}

const styles = StyleSheet.create({
  rules: { height: 210 * UIMacro.WIDTH_PERCENT, marginHorizontal: 12 * UIMacro.WIDTH_PERCENT },
});
