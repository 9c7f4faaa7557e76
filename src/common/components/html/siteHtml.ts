import { textIn } from '@/core/http/read';
import { UriTool } from '@/core/line/UriTool';
import { device } from '@/platform/device';
import type { PageSource } from '@/platform/webView/types';

const PICTURES = /(<img\b[^>]*?\bsrc=")([^"]*\/fserver\/files\/[^"]*)"/gi;

interface Look {
  /** CSS of the body. */
  body?: string;
  /** CSS of every element. */
  all?: string;
  /** Colour of links, on pages where the browser's blue can't be read. */
  link?: string;
}

/** Pictures that the site's editors chose from its own files are shown from the line in use. */
const withPictures = (html: string) =>
  html.replace(PICTURES, (tag, before: string, path: string) =>
    /https?:\/\//.test(path) ? tag : `${before}${UriTool.dealURI(path)}"`,
  );

/** Makes a page of a text that the site's editors wrote. */
export function siteHtml(text: string, { body = '', all = '', link }: Look = {}): PageSource {
  const html = `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<meta http-equiv="X-UA-Compatible" content="ie=edge">
<meta name="format-detection" content="telephone=no">
<style>
* { margin: 0; padding: 0; ${all} }
table { border-collapse: collapse; border-spacing: 0; }
table, td, th { border: 1px solid #666; }
img { width: 100%; height: auto; }
${link ? `a { color: ${link}; }` : ''}
body { font-family: system-ui, sans-serif; font-size: 14px; line-height: 22px; word-wrap: break-word; ${body} }
</style>
</head>
<body><div style="padding: 5px">${withPictures(textIn(text))}</div></body>
</html>`;
  return device.platform === 'android' ? { html, baseUrl: '' } : { html };
}
