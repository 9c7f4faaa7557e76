import type { Texts } from '../state/Mailbox.ts';
import { providers } from './games/catalogue.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const DAYS = 60;

export interface BoardNotice {
  id: number;
  at: number;
  text: Texts;
  /** The provider, of a game's announcement. */
  apiId?: number;
}

const OF_GAMES: Texts[] = [
  [
    '将于今日 14:00 至 15:30 例行维护，期间暂停进入游戏，未结算注单会在维护后自动派彩。',
    'Closed for repairs today from 14:00 to 15:30. Open bets are settled afterwards.',
  ],
  ['新游戏现已上线，首周投注享双倍积分。', 'A new game has opened. Bets count double in its first week.'],
  [
    '由于网络波动，部分注单派彩延迟，技术人员正在处理，请勿重复投注，给您带来不便敬请谅解。',
    'Some bets are being settled late because of a poor connection. Please do not place them again.',
  ],
  ['维护已经完成，游戏恢复正常。', 'The repairs are done, and the games are open again.'],
  [
    '本期锦标赛已经结束，奖金将于 24 小时内派发到获奖会员的游戏钱包。',
    'The tournament is over. Prizes reach the winners within 24 hours.',
  ],
];

const OF_THE_SITE: Texts[] = [
  [
    '【存款提醒】每次存款前请在存款页获取最新收款账户，转入旧账户的款项将无法及时到账。',
    'Before each deposit, take the current account from the deposit page. Transfers to old accounts arrive late.',
  ],
  [
    '【安全提示】请勿向任何人透露您的密码与验证码，本站工作人员不会索要。',
    'Keep your passwords and codes to yourself. Our staff never ask for them.',
  ],
  [
    '【提款说明】周末高峰时段提款约需 15 分钟，请耐心等待。',
    'At weekends, a withdrawal may take about 15 minutes.',
  ],
];

/** On the site's own clock, so that there are some from a day's first minute on. */
const GAME_HOURS = [0, 3, 6, 8, 9, 10, 11, 12, 13, 14, 16, 18, 19, 20, 22];
const SITE_HOURS = [0, 9, 17];

function board(hours: readonly number[], texts: readonly Texts[], offset: number): BoardNotice[] {
  const now = Date.now();
  const today = Math.floor((now + offset) / DAY);
  const days = Array.from({ length: DAYS }, (_, ago) => today - ago);
  const all = days.flatMap((day) =>
    hours.map((hour, place) => ({
      id: day * 100 + hour,
      at: day * DAY - offset + hour * HOUR,
      text: texts[(day + place) % texts.length] as Texts,
    })),
  );
  return all.filter(({ at }) => at <= now).sort((one, other) => other.at - one.at);
}

/** What hangs on the games' board and on the site's, newest first. `offset` is that of the site's clock. */
export const gameBoard = (offset: number): BoardNotice[] =>
  board(GAME_HOURS, OF_GAMES, offset).map((notice) => ({
    ...notice,
    apiId: providers[notice.id % providers.length]?.id,
  }));
export const siteBoard = (offset: number): BoardNotice[] => board(SITE_HOURS, OF_THE_SITE, offset);

/** The first moment that can be searched. */
export const boardSince = (): number => Date.now() - DAYS * DAY;
