import { randomInt } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import type { NativeSiteConfig } from '../../src/platform/siteConfig/types.ts';
import { betPage } from '../pages/betPage.ts';
import { errorPages } from '../pages/errorPages.ts';
import { payPage, shopPage } from '../pages/payPage.ts';
import { playPage } from '../pages/playPage.ts';
import { servicePage } from '../pages/servicePage.ts';
import { smsPage } from '../pages/smsPage.ts';
import { socialPage } from '../pages/socialPage.ts';
import type { SiteState } from '../state/SiteState.ts';
import { addressOf, outerAddress } from './addressOf.ts';
import { codePicture } from './codePicture.ts';
import { qrPicture } from './qrPicture.ts';
import { guardApp, guardFile } from './safeHeaders.ts';
import { sendText } from './sendText.ts';
import { sessionOf } from './sessionOf.ts';
import type { WebFiles } from './WebFiles.ts';

const REACHABLE = /^(localhost|\d{1,3}(\.\d{1,3}){3})$/;

/**
 * The name or address that visitors reach this server by. To a page of "localhost", 127.0.0.1 would be a foreign site,
 * whose frames and pictures get no cookie.
 */
function ownName(request: IncomingMessage): string {
  const outer = outerAddress(request);
  if (outer) return outer.hostname;
  const asked = (request.headers.host ?? '').replace(/:\d+$/, '');
  return REACHABLE.test(asked) ? asked : '127.0.0.1';
}

/** The app looks for lines on a site's usual ports only: on any other, the site names itself as in debug mode. */
function siteConfig(request: IncomingMessage, state: SiteState): NativeSiteConfig {
  const [, invitation] = /(?:^|;\s*)invitation=(\w+)/.exec(request.headers.cookie ?? '') ?? [];
  const usual = invitation ? { ...state.siteConfig, recommendUserInputCode: invitation } : state.siteConfig;
  const outer = outerAddress(request);
  const port = outer ? outer.port : String(request.socket.localPort);
  if (['', '8787'].includes(port)) return usual;
  const currentIP = ownName(request);
  const currentHttpType = outer?.protocol === 'https:' ? 'https' : 'http';
  const currentPreUrl = `${currentHttpType}://${currentIP}:${port}/`;
  const line = { currentIP, currentPort: port, currentPreUrl, currentHttpType };
  return { ...usual, isLocalhost: 'true', ...line, currentHost: outer?.hostname ?? 'localhost' };
}

/** The lines of the site: this server alone. */
const lineList = (request: IncomingMessage) => ({
  ips: [ownName(request)],
  domain: outerAddress(request)?.hostname ?? 'localhost',
});

/** Shows the visitor a new code and remembers it as the answer to expect. */
function sendCode(request: IncomingMessage, response: ServerResponse, kind: string, state: SiteState): void {
  const session = sessionOf(request, state);
  const code = String(randomInt(10_000)).padStart(4, '0');
  session.codes.set(kind, code);
  response.setHeader('Set-Cookie', state.sessions.keep(session));
  response.setHeader('Content-Type', 'image/png');
  response.setHeader('Cache-Control', 'no-store');
  response.end(codePicture(code));
}

const FLAGS = '/ftl/resource/lm/common/images/area/';
const INFO = '/ftl/info/imgs/common/webp/';
/** Where the site keeps its pictures, each with their folder among ours. */
const FOLDERS: Record<string, string> = { '/fserver/files/': '', [FLAGS]: 'area/', [INFO]: 'info/' };
const PICTURE_PATHS = new RegExp(`^(${Object.keys(FOLDERS).join('|')})(.+)$`);

/** The pages that the site has besides the app. */
function pageAt(path: string, request: IncomingMessage, state: SiteState): string | undefined {
  const { searchParams } = new URL(request.url ?? '', 'http://localhost');
  if (path === '/service/') return servicePage(searchParams.get('lang'));
  if (path === '/sms') return smsPage(state.messages);
  if (path === '/bet/') {
    const { member } = sessionOf(request, state);
    return betPage(searchParams.get('id'), searchParams.get('language'), member, state);
  }
  if (path === '/play/') return playPage(searchParams.get('ticket'), state);
  if (path === '/pay/') return payPage(searchParams.get('ticket'), searchParams.get('lang'), state);
  if (path === '/shop/') return shopPage(searchParams.get('ticket'), searchParams.get('lang'), state);
  if (path === '/social/') return socialPage(searchParams, state.social);
  return errorPages[path]?.(request.socket.remoteAddress?.replace('::ffff:', '') ?? '');
}

interface Files {
  pictures: WebFiles;
  /** What the site's own game is made of. */
  game: WebFiles;
  web?: WebFiles;
}

/** Whatever the site serves besides its calls; false when the path is none of it. */
export async function answerSite(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  state: SiteState,
  { pictures, game, web }: Files,
): Promise<boolean> {
  if (path === '/__checkDo') {
    sendText(response, 'text/plain', 'ok');
    return true;
  }
  if (path === '/site-config.json' || path === '/boss-api/app/line.html') {
    const answer = path === '/site-config.json' ? siteConfig(request, state) : lineList(request);
    sendText(response, 'application/json', JSON.stringify(answer));
    return true;
  }
  const [, codeKind] = /^\/mobile-api\/captcha\/(\w+)\.html$/.exec(path) ?? [];
  if (codeKind) {
    sendCode(request, response, codeKind, state);
    return true;
  }
  const [, qrText] = /^\/qr\/(.{1,100})\.png$/.exec(path) ?? [];
  if (qrText) {
    response.setHeader('Content-Type', 'image/png');
    response.end(qrPicture(qrText));
    return true;
  }
  const { searchParams } = new URL(request.url ?? '', 'http://localhost');
  if (path === '/mobile-api/v5/allPersonRecommend/myShareImage.html') {
    response.setHeader('Content-Type', 'image/png');
    response.end(qrPicture(`${addressOf(request)}invite/?c=${searchParams.get('shareCode')?.slice(0, 20)}`));
    return true;
  }
  if (path === '/invite/') {
    // Whoever registers on this device from now on comes by that invitation.
    const [code] = /^\w{1,20}$/.exec(searchParams.get('c') ?? '') ?? [];
    if (code) response.setHeader('Set-Cookie', `invitation=${code}; Path=/; SameSite=Lax`);
    response.writeHead(302, { Location: '/' }).end();
    return true;
  }
  const page = pageAt(path, request, state);
  if (page) {
    sendText(response, 'text/html', page);
    return true;
  }
  const [, folder, file = ''] = PICTURE_PATHS.exec(path) ?? [];
  if (folder) {
    guardFile(response);
    return pictures.send(`${FOLDERS[folder]}${file}`, request, response);
  }
  if (path.startsWith('/play/')) return game.send(path.slice('/play/'.length), request, response);
  if (path === '/favicon.ico') return pictures.send('site/icon.webp', request, response);
  if (!web) return false;
  guardApp(request, response);
  if (await web.send(path === '/' ? 'index.html' : path, request, response)) return true;
  // Any other page address belongs to the app's own navigation; what has an ending is a file that is gone.
  return request.method === 'GET' && !extname(path) && web.send('index.html', request, response);
}
