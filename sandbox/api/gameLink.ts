/*
 * Opens a game and answers with a link that carries the ticket of a seat. A trial takes a seat
 * without a player and needs no sign-in; a real game first moves money from the member's main
 * wallet to the provider's. The provider's entrance decides the form of the answer, and a closed
 * one ends the call before money or seats are touched.
 */
import type { GameUrlAnswer } from '../../src/api/gameTypes.ts';
import { gamesOf, providerWith } from '../content/games/catalogue.ts';
import { entranceOf } from '../content/games/entrances.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { fromAmount } from '../state/money.ts';
import { type ApiTable, type Call, forMembers, ok, refused, tell } from './types.ts';

/** Signs the member in at the provider by itself. */
const signInPage = (address: string, ticket: string) =>
  `<!doctype html><meta charset="utf-8"><form action="${address}"><input type="hidden" name="ticket" value="${ticket}"></form><script>document.forms[0].submit()</script>`;

/**
 * A signIn entrance gets a page that submits the ticket by itself, and ownApp gets the app ids,
 * download links and ticket as well. The rest get a plain link, opened inside the app only for
 * page.
 */
function answerFor(apiId: number, ticket: string, { siteUrl }: Call): GameUrlAnswer {
  const address = `${siteUrl}play/`;
  const gameLink = `${address}?ticket=${ticket}`;
  const entrance = entranceOf(apiId);
  if (entrance === 'signIn') {
    return { gameLink, loginType: 'HTML', loginHtml: signInPage(address, ticket), openInApp: true };
  }
  if (entrance !== 'ownApp') return { gameLink, loginType: 'URL', openInApp: entrance === 'page' };
  const download = `${siteUrl}service/`;
  const additionalResult = {
    iosAppId: 'whalisleball',
    iosDownloadItms: download,
    androidAppId: 'example.whalisle.ball',
    androidDownload: download,
    token: ticket,
    merchant: 'whalisle',
    agent: 'app',
    extend: '',
    url: gameLink,
  };
  return { gameLink, loginType: 'URL', openInApp: true, additionalResult };
}

/** Takes the member's money along: all of it, or what the member named. False when there is less. */
function bringMoney(member: Member, apiId: number, named: string | undefined): boolean {
  // Without a named sum the whole balance goes. A text that can't be read as an amount gives
  // undefined and fails here, before the ledger is asked.
  const sum = named === undefined ? member.balance : fromAmount(named);
  return sum !== undefined && member.ledger.move('transfers', sum, { from: 'main', to: `provider:${apiId}` });
}

function openGame(call: Call) {
  const { fields, state, session } = call;
  const provider = providerWith(fields.apiId);
  const game = provider && gamesOf(provider).find(({ gameId }) => gameId === Number(fields.gameId));
  // A game without an id is refused too, since the seat and the play history need one.
  if (!provider || !game?.gameId) return refused('1', tell(call, '游戏不存在', 'There is no such game'));
  // Reported as a success with an empty link and a message, not as a refusal.
  if (entranceOf(provider.id) === 'closed') {
    const name = say(fields.locale, provider.name, provider.english);
    return ok({
      gameLink: '',
      gameMsg: tell(call, `${name}维护中，请稍后再来`, `${name} is being repaired`),
    });
  }
  const { gameId } = game;
  const seat = { apiId: provider.id, gameId, locale: fields.locale };
  // Must stand before the member check, which would turn visitors away.
  if (fields.isTrial === 'true') return ok(answerFor(provider.id, state.seats.take(seat), call));
  return forMembers((mine) => {
    const { member } = mine;
    if (!bringMoney(member, provider.id, fields.customPlayerBalance)) {
      return refused('1', tell(call, '带入金额不正确或余额不足', 'You do not have this much'));
    }
    // Noted only once the money has moved, so a refused opening doesn't count as played. New times
    // go at the end, where the list of recent games looks for the latest.
    member.played.set(gameId, [...(member.played.get(gameId) ?? []), Date.now()]);
    return ok(answerFor(provider.id, state.seats.take({ ...seat, player: { member, session } }), call));
  })(call);
}

export const gameLink: ApiTable = { '/game-api/v5/game/getGameUrl.html': openGame };
