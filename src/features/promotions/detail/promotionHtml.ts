import { siteHtml } from '@/common/components/html/siteHtml';
import { UriTool } from '@/core/line/UriTool';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';

const STYLE = `<style>
img { width: auto; max-width: 100%; }
p, li, span, ol { max-width: 100%; }
table, td, th { border-color: #c9ced8; }
.wide { width: 100%; overflow: auto; }
${AppTheme.PRAMOTION_STATE_OWN_STYLE?.themeType ? 'table { background: #fff; color: initial; }' : ''}
</style>`;

/**
 * A phone's page can't tell the line which site is meant, so the app fetches the pictures. A browser's needs no help:
 * there the line is the page's own address.
 */
const askForPictures = () => `<script>
(function () {
  var images = document.body.getElementsByTagName('img');
  var line = ${JSON.stringify(UriTool.dealURI('/fserver/files/'))};
  function hear(event) {
    try {
      var said = JSON.parse(event.data);
      if (said.type !== 'reloadImage' || !images[said.index]) return;
      images[said.index].style.display = '';
      images[said.index].src = said.url;
    } catch (fault) {}
  }
  window.addEventListener('message', hear);
  document.addEventListener('message', hear);
  window.addEventListener('load', function () {
    for (var index = 0; index < images.length; index += 1) {
      var url = images[index].src;
      var ask = { type: 'addHeaders', url: url, index: index, hasHost: url.indexOf(line) !== 0 };
      window.ReactNativeWebView.postMessage(JSON.stringify(ask));
    }
  });
})();
</script>`;

/** A table that is too wide moves sideways in a box of its own. */
const withTables = (html: string) =>
  html.replace(/<table cellpadding="0"[\s\S]*?<\/table>/g, (table) => `<div class="wide">${table}</div>`);

/** The page of a promotion's text. */
export const promotionHtml = (html: string) =>
  siteHtml(`${STYLE}${withTables(html)}${device.platform === 'web' ? '' : askForPictures()}`);
