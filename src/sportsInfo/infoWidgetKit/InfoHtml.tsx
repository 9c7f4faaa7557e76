import { HtmlView } from '@/common/components/html/HtmlView';
import { siteHtml } from '@/common/components/html/siteHtml';
import { theme } from '../theme/infoTheme';

/** A text that the site's editors or experts wrote, as high as it is. */
export const InfoHtml = ({ html, background }: { html: string; background: string }) => (
  <HtmlView
    staticHtml={siteHtml(html, {
      body: `background: ${background}; color: ${theme.themes_s03};`,
      link: theme.themes_1,
    })}
    isScroll={false}
    width="100%"
    ownStyle={{ backgroundColor: background }}
  />
);
