/*
 * Builds the operator's page about itself as HTML, from translated texts and pictures. The result
 * has the same shape as the site's answer, so `AboutUs` shows it without a request.
 */
import { t } from '@/core/i18n/i18n';
import { UriTool } from '@/core/line/UriTool';
import { settings } from '@/platform/settings';
import type { AboutContent } from './AboutUs';

const FOLDER = '/ftl/resource/lm/aboutme/';
/** Tells the page's view that a link belongs into a browser. */
const OUTSIDE = '&lumasetTarget=_blank';

/**
 * The height is fixed at 40 and `contain` keeps the picture's proportions within the given width.
 */
const picture = (file: string, width: number) =>
  `<img src="${UriTool.dealURI(FOLDER + file)}" alt="" style="width: ${width}px; height: 40px; object-fit: contain">`;

/** This operator's page about itself, which its sites don't send. */
export function DurnavoAboutUs(): AboutContent {
  const paragraphs = [
    t('view.local.settingPage.durnavoContent1'),
    t('view.local.settingPage.durnavoContent2'),
    t('view.local.settingPage.durnavoContent3'),
  ];
  const seal = picture('gc-logo.png', 140);
  const { licenceCheckUrl } = settings;
  // `OUTSIDE` begins with `&`, so the configured address must already carry a query. With none
  // configured the seal is shown without a link.
  const sealLink = licenceCheckUrl ? `<a href="${licenceCheckUrl}${OUTSIDE}">${seal}</a>` : seal;
  // The column is at least nearly as high as the view, and `space-between` pushes the seals to its
  // foot even under a short text.
  return {
    title: t('view.local.settingPage.durnavoAboutUs'),
    content: `<div style="min-height: calc(100vh - 40px); display: flex; flex-direction: column; justify-content: space-between">
<div>${paragraphs.map((text) => `<p style="margin-bottom: 12px">${text}</p>`).join('')}</div>
<div><div style="display: flex; justify-content: center; gap: 10px">${picture('18-1-1.png', 40)}${sealLink}</div>
<p style="margin-top: 10px; font-size: 12px; text-align: center">${t('view.local.settingPage.durnavoVerify')}</p></div>
</div>`,
  };
}
