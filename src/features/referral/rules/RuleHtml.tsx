import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import type { Colour } from '@/theme/themeValues';

interface Props {
  html: string;
  /** What it lies on: a web page brings its own background. */
  background: Colour;
  /** At least so high. */
  height: number;
}

/** Rules that the site's editors wrote. */
export function RuleHtml({ html, background, height }: Props) {
  const body = `color: ${String(onPage(AppTheme.MAIN_TXT_COLOR))}; background: ${String(background)};`;
  return <HtmlView staticHtml={siteHtml(html, { body })} width="100%" height={height} isScroll={false} />;
}
