import { figureIn } from '@/core/decimals';
import { recordsIn, textIn } from '@/core/http/read';
import type {
  AnchorDynamicRecord,
  AnchorLiveRecord,
  AnchorProfileRecord,
  AnchorRoomRecord,
  Banner,
  CommentRecord,
  InfoPage,
  LiveMenuItem,
  LiveSession,
  MatchEvent,
  MatchEventLeague,
  MatchProvider,
  NewsArticle,
  PlayOption,
  ProfessorDetail,
  SchemeMatch,
  SchemeRecord,
  SportType,
} from './records';

/*
 * Answers in the shape that the pages read, whatever the server has sent: a list where there is to be one, without rows
 * that are no records, texts where a number or `null` came, and figures where a text did. What a record says beside that
 * stays as it came.
 */

/** What is left of a value that was sent. */
export type Read<Value> = (sent: unknown) => Value;

type TextIn<Row> = { [Name in keyof Row]-?: string extends Row[Name] ? Name : never }[keyof Row];
type Others<Row> = { [Name in keyof Row]?: Read<Row[Name]> };

/** A record with the texts and the lists that it may have. */
const record =
  <Row extends object>(texts: readonly TextIn<Row>[], others: Others<Row> = {}): Read<Row | undefined> =>
  (sent) => {
    if (typeof sent !== 'object' || sent === null || Array.isArray(sent)) return undefined;
    const row = sent as Row;
    const read = { ...row };
    for (const name of texts) if (name in row) read[name] = textIn(row[name]) as Row[typeof name];
    for (const name of Object.keys(others) as (keyof Row)[]) {
      const own = others[name];
      if (own && name in row) read[name] = own(row[name]);
    }
    return read;
  };

const listOf =
  <Row>(read: Read<Row | undefined>): Read<Row[]> =>
  (sent) =>
    recordsIn(recordsIn(sent as Row[]).map(read));

/** Yes or no: servers write it as such, as a figure or as a text of either. */
export const flagIn = (sent: unknown): boolean => {
  const figure = figureIn(sent);
  return figure === undefined ? Boolean(sent) && sent !== 'false' : figure !== 0;
};

/** A list of plain values keeps its places. */
const plain = <Value>(sent: unknown): Value[] => (Array.isArray(sent) ? sent : []);

const pageOf = <Row>(read: Read<Row | undefined>) => record<InfoPage<Row>>([], { list: listOf(read) });

const EXPERT = ['professorName', 'professorPhoto', 'profile', 'tag', 'introduction'] as const;
const expert = record<ProfessorDetail>([...EXPERT, 'hitPercents'], {
  hotStatus: figureIn,
  isAttention: flagIn,
  sportsCurrent: figureIn,
  sportsSession: figureIn,
  tenHistory: plain,
});
const experts = listOf(expert);
const expertPage = pageOf(expert);
const option = record<PlayOption>(['content', 'odds'], { selected: figureIn });
const tippedMatch = record<SchemeMatch>(['leagueName', 'home', 'guest', 'sportsPlay'], {
  playDetails: listOf(option),
});
const scheme = record<SchemeRecord>(
  ['professorName', 'profile', 'tag', 'introduction', 'bettingType', 'schemeInfoTitle', 'schemeInfoDesc'],
  {
    hotStatus: figureIn,
    result: figureIn,
    isComment: figureIn,
    isAttention: flagIn,
    isLike: flagIn,
    messageMatchList: listOf(tippedMatch),
  },
);
const comment = record<CommentRecord>(['vipLevel', 'nickname', 'userName', 'content', 'replyTo'], {
  own: flagIn,
  isLike: flagIn,
});
const sport = record<SportType>(['sportTypeName']);
const provider = record<MatchProvider>(['apiName'], { list: listOf(sport) });
const match = record<MatchEvent>(['leagueName', 'homeName', 'awayName', 'homeIconUrl', 'awayIconUrl'], {
  schemeInfoCount: figureIn,
  sessionScores: listOf(record([])),
});
const league = record<MatchEventLeague>(['leagueName', 'indexCode']);
const article = record<NewsArticle>(['title', 'source', 'sourceLogo', 'infoDetail'], {
  isHot: flagIn,
  instructionImg: (sent) => plain(sent).map(textIn),
});
const live = record<AnchorLiveRecord>([
  'anchorNickname',
  'avatarUrl',
  'leagueName',
  'homeName',
  'homeTeamLogo',
  'awayName',
  'awayTeamLogo',
  'showStatus',
  'eventStatus',
]);
const room = record<AnchorRoomRecord>(['anchorNickname', 'avatarUrl', 'showStatus', 'roomName'], {
  isFocusAnchor: flagIn,
});
const post = record<AnchorDynamicRecord>([
  'nickname',
  'avatarUrl',
  'pushTime',
  'dynamicContent',
  'dynamicCover',
  'dynamicUrls',
  'likeStatus',
]);

export const read = {
  expert,
  /** Asked for one expert, some servers send a page that holds them. */
  experts: (sent: unknown) => (Array.isArray(sent) ? experts(sent) : (expertPage(sent)?.list ?? [])),
  expertPage,
  schemePage: pageOf(scheme),
  commentPage: pageOf(comment),
  providers: listOf(provider),
  matchPage: pageOf(match),
  leaguePage: pageOf(league),
  article,
  newsPage: pageOf(article),
  livePage: pageOf(live),
  rooms: listOf(room),
  posts: listOf(post),
  anchor: record<AnchorProfileRecord>(['avatarUrl', 'coverImage', 'levelImage', 'nickname', 'sign'], {
    userIsFans: flagIn,
  }),
  liveMenu: listOf(record<LiveMenuItem>(['menuName'])),
  liveLogin: record<{ model?: LiveSession }>([], { model: record(['url', 'domain', 'token']) }),
  banners: listOf(record<Banner>(['cover', 'name'])),
};
