/*
 * Plays one round for the seat that a ticket leads to. The stake is checked, the reels are drawn
 * and settle books stake and winnings in one call; the bet is recorded and the result shown after
 * that.
 */
import { purseOf, settle } from '../state/GameSeats.ts';
import { asAmount } from '../state/money.ts';
import { spin } from '../state/reels.ts';
import { type ApiTable, ok, refused, tell } from './types.ts';

/**
 * In hundredths, so 100 is a stake of 1.00.
 */
export const STAKES = [100, 500, 1000, 5000, 10_000];

/** The game itself. The site draws and pays; the page only shows it. */
export const play: ApiTable = {
  '/play/spin.html': (call) => {
    const { state, fields } = call;
    const seat = state.seats.at(fields.ticket);
    if (!seat) return refused('1', tell(call, '游戏已结束，请重新进入', 'This game is over: open it again'));
    const stake = Number(fields.stake);
    if (!STAKES.includes(stake)) return refused('1', tell(call, '投注金额不正确', 'No such stake'));
    const { reels, wins } = spin(stake);
    const won = wins.reduce((total, { sum }) => total + sum, 0);
    const id = state.nextId();
    // A refused settlement ends the call here, so its draw is neither shown nor recorded.
    if (!settle(seat, stake, won, String(id))) {
      return refused('1', tell(call, '余额不足', 'Not enough money'));
    }
    const { player, apiId, gameId } = seat;
    // Newest first. A seat without a player gets its result but no record.
    player?.member.bets.unshift({ id, apiId, gameId, stake, won, at: Date.now() });
    return ok({ reels, wins, won: asAmount(won), purse: asAmount(purseOf(seat)) });
  },
};
