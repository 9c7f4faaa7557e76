import { StyleSheet } from 'react-native';
import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

const { MAIN_HTML_BG_COLOR_LINEAR, COLOR_0, MAIN_BG_COLOR, MAIN_TXT_COLOR } = AppTheme;
const FILL = MAIN_HTML_BG_COLOR_LINEAR ? COLOR_0 : MAIN_BG_COLOR;

// The site writes its texts for a white page: every element has to take the theme's colours.
const LOOK = {
  all: `background-color: ${FILL} !important; color: ${readable(MAIN_TXT_COLOR, FILL)} !important;`,
  body: 'padding: 5px 10px;',
};

/** Paragraphs stand apart, and what was written with line breaks of its own still fits. */
const RULES = '<style>p { margin-bottom: 8px } pre { white-space: pre-wrap; font: inherit }</style>';

/** A text of the site's, HTML, that fills the page. */
export function SiteText({ text }: { text: string }) {
  return <HtmlView staticHtml={siteHtml(RULES + text, LOOK)} isFull ownStyle={styles.page} />;
}

const styles = StyleSheet.create({ page: { backgroundColor: FILL } });
