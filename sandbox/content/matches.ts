/*
 * Makes up the matches that the lobby recommends. Fixed rows name two clubs and a distance in
 * hours; each call turns them into a start counted from now and adds the game of the provider that
 * takes the bets.
 */
import type { RecommendMatch } from '../../src/api/gameTypes.ts';
import { picture } from './files.ts';
import { gamesOf, providerWith } from './games/catalogue.ts';
import { say } from './say.ts';

/**
 * In the order that `say` takes after the language, so a team can be spread into it.
 */
type Team = [chinese: string, english: string];

/** Invented clubs; each has its crest under its English name. */
export const teams: Record<string, Team> = {
  qinglan: ['青岚竞技', 'Qinglan Athletic'],
  haiou: ['海鸥联', 'Seagull United'],
  tieqiao: ['铁桥城', 'Iron Bridge City'],
  beisha: ['北砂流浪者', 'Northsand Rovers'],
  jinsui: ['金穗队', 'Golden Ears'],
  yunxi: ['云溪', 'Cloudbrook'],
  chiyu: ['赤羽战队', 'Redplume'],
  shuangya: ['霜牙', 'Frostfang'],
  lingdian: ['零点小队', 'Squad Zero'],
  heiyan: ['黑岩', 'Blackrock'],
};

/**
 * `host` and `guest` are keys of `teams` and also name the crest's picture.
 */
const SPORTS: [type: string, english: string, host: string, guest: string, hours: number][] = [
  ['足球 · 沿海联赛', 'Football · Coastal League', 'qinglan', 'haiou', 5],
  ['足球 · 沿海联赛', 'Football · Coastal League', 'tieqiao', 'beisha', 8],
  ['篮球 · 秋季杯', 'Basketball · Autumn Cup', 'jinsui', 'yunxi', 26],
];
const ESPORTS: typeof SPORTS = [
  ['五人竞技 · 冬季赛', 'Five on five · Winter Series', 'chiyu', 'shuangya', 3],
  ['射击 · 城市公开赛', 'Shooter · City Open', 'lingdian', 'heiyan', 29],
];

/** The matches the lobby recommends; they always lie a few hours ahead. */
export function recommendedMatches(kind: 'sports' | 'esports', locale?: string): RecommendMatch[] {
  const provider = providerWith(kind === 'sports' ? 31 : 61);
  const [game] = provider ? gamesOf(provider, locale) : [];
  // An unknown key gives an empty name.
  const nameOf = (team: string) => say(locale, ...(teams[team] ?? ['', '']));
  // The 8 shifts the clock so that the UTC text reads as UTC+8. At 10:20 UTC, 18:20 there, a match
  // 5 hours ahead comes to 23:20 and is rounded up to 00:00 of the next day.
  return (kind === 'sports' ? SPORTS : ESPORTS).map(([type, english, host, guest, hours]) => {
    // On the hour, in the site's own time zone.
    const start = new Date(Math.ceil(Date.now() / 3_600_000 + hours + 8) * 3_600_000).toISOString();
    // Without a provider `game` is undefined and adds nothing.
    return {
      ...game,
      matchType: say(locale, type, english),
      hostTeamName: nameOf(host),
      hostTeamLogo: picture(`team/${host}`),
      guestTeamName: nameOf(guest),
      guestTeamLogo: picture(`team/${guest}`),
      startTime: { date: start.slice(5, 10), time: start.slice(11, 16) },
      customizeUrl: '',
    };
  });
}
