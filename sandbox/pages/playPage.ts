/*
 * Builds the page of a reel game for the seat that a ticket leads to. The seat gives the provider,
 * and the provider's games in the seat's language give the game; a miss at any step ends in a page
 * saying the game is over. Otherwise the page carries the markup, the pay table and a data object
 * on window.game, from which /play/game.js runs the game.
 */
import { STAKES } from '../api/play.ts';
import { currencies } from '../content/currencies.ts';
import { gamesOf, providerWith } from '../content/games/catalogue.ts';
import { say } from '../content/say.ts';
import { purseOf } from '../state/GameSeats.ts';
import { asAmount } from '../state/money.ts';
import { paysOf, symbols } from '../state/reels.ts';
import type { SiteState } from '../state/SiteState.ts';
import { escapeHtml } from './escapeHtml.ts';
import { sitePage } from './sitePage.ts';

/** JSON that can stand in a script: nothing in it ends the element. */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The page of a provider's game. All games are the same one behind their own cover. */
export function playPage(ticket: string | null, { seats, settings }: SiteState): string {
  const seat = seats.at(ticket);
  const provider = seat && providerWith(seat.apiId);
  const game = provider && gamesOf(provider, seat.locale).find(({ gameId }) => gameId === seat.gameId);
  if (!seat || !game) {
    // Without a seat there is no locale to go by, so this page says it in both languages.
    return sitePage(
      '游戏已结束',
      '<h1>游戏已结束</h1><p>请返回大厅，重新进入游戏。</p><p class="english">This game is over. Open it again from the lobby.</p>',
    );
  }
  const tell = (chinese: string, english: string) => say(seat.locale, chinese, english);
  // The script unpacks these keys by name, so a rename must be made on both sides. Stakes go over
  // in cents and are divided by 100 there, while the purse is already amount text.
  const data = {
    ticket,
    stakes: STAKES,
    symbols,
    sign: currencies[settings.currency].sign,
    purse: asAmount(purseOf(seat)),
    texts: {
      won: tell('赢得', 'You won'),
      lost: tell('再试一次', 'Try again'),
      broken: tell('网络不稳定，请再试一次', 'No connection: please try again'),
    },
  };
  const name = escapeHtml(game.name);
  const maker = escapeHtml(say(seat.locale, provider.name, provider.english));
  const pays = symbols.map(
    (symbol) => `<li><img src="/fserver/files/play/${symbol}.webp" alt="">×${paysOf(symbol)}</li>`,
  );
  // The script finds the reels, canvas, output and button ids in this markup. The inline script
  // sets window.game while the page is parsed; the module runs only after parsing, so it finds
  // both the data and the elements.
  return `<!doctype html>
<html lang="${tell('zh-CN', 'en')}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover, user-scalable=no">
<title>${name}</title>
<link rel="icon" href="/fserver/files/site/icon.webp">
<link rel="stylesheet" href="/play/game.css">
<div class="scene" style="background-image: url(${game.cover})"></div>
<header><img src="${game.cover}" alt=""><div><h1>${name}</h1><p>${maker} · ${seat.player ? tell('演示币', 'play money') : tell('试玩', 'free play')}</p></div></header>
<main>
  <div class="machine"><div class="reels"></div><canvas></canvas><output aria-live="polite"></output></div>
  <ul class="pays">${pays.join('')}</ul>
</main>
<footer>
  <div class="sums"><span>${tell('余额', 'Balance')}<b id="purse"></b></span><span>${tell('赢得', 'Win')}<b id="won">—</b></span></div>
  <div class="controls">
    <button id="less" aria-label="${tell('减少投注', 'Lower the stake')}">−</button>
    <span>${tell('投注', 'Stake')}<b id="stake"></b></span>
    <button id="more" aria-label="${tell('增加投注', 'Raise the stake')}">+</button>
    <button id="spin">${tell('开始', 'Spin')}</button>
  </div>
</footer>
<script>window.game = ${inScript(data)}</script>
<script type="module" src="/play/game.js"></script>
</html>
`;
}
