/*
 * Wraps a title and a piece of HTML in the frame shared by the pages outside the app: head, logo,
 * styles and footer. The content goes in as it is, so callers must escape any text in it that
 * could hold markup.
 */
import { SITE_NAME } from '../content/mainIndex.ts';

/**
 * Shared by the footer and the mail link on the service page, so both change together.
 */
export const SUPPORT_MAIL = 'service@whalisle.example';

/**
 * These rules come before the content in the document, so a style element inside the content wins
 * over a rule of equal weight. The console and the message inbox rely on this to move main from
 * the centre to the top. Selectors such as main > img and a.button also reach into the content, so
 * changing them affects several pages.
 */
const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  html { background: #0a1c52 }
  body { min-height: 100vh; padding: 28px 24px; display: flex; flex-direction: column; align-items: center;
    font: 15px/1.7 system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif; color: #dce9ff; text-align: center;
    background: radial-gradient(120% 60% at 50% 28%, #2f7fe8 0, #123a9c 46%, #0a1c52 100%) }
  header img { width: 168px; display: block }
  main { flex: 1; width: 100%; max-width: 420px; display: flex; flex-direction: column; justify-content: center;
    padding: 20px 0 }
  main > img { width: 82%; max-width: 300px; margin: 0 auto 12px }
  h1 { font-size: 25px; line-height: 1.3; color: #fff; margin-bottom: 10px }
  .english { font-size: 13px; line-height: 1.55; opacity: .72; margin-top: 10px }
  .facts { margin: 20px 0 0; padding: 12px 18px; border-radius: 14px; background: #ffffff1c; text-align: left }
  .facts div { display: flex; justify-content: space-between; gap: 16px }
  dt { opacity: .75; white-space: nowrap }
  dd { color: #fff; text-align: right; overflow-wrap: anywhere }
  a.button { display: block; margin-top: 20px; padding: 12px; border-radius: 26px; font-weight: 600; color: #7a3b00;
    text-decoration: none; background: linear-gradient(#ffeeb0, #ffc24a) }
  details { margin-top: 10px; padding: 12px 16px; border-radius: 14px; background: #ffffff1c; text-align: left }
  summary { color: #fff; font-weight: 600; cursor: pointer }
  details p { margin-top: 6px }
  footer { font-size: 12px; opacity: .6 }`;

/** A page of the site's own, outside the app. */
export const sitePage = (title: string, content: string, language = 'zh-CN'): string => `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${title} · ${SITE_NAME.chinese}</title>
<link rel="icon" href="/fserver/files/site/icon.webp">
<style>${STYLE}</style>
<header><img src="/fserver/files/site/logo.webp" alt="${SITE_NAME.chinese}"></header>
<main>${content}</main>
<footer>${SITE_NAME.chinese} ${SITE_NAME.english} · ${SUPPORT_MAIL}</footer>
</html>
`;
