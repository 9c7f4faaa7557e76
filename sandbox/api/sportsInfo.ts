/*
 * Answers for experts, their tips, comments, matches and news. Lists are filtered first and then
 * cut by `paged`, mostly before what depends on the asker is worked out. Likes and follows are
 * marks on `state.desk` under a username and a key such as `expert3`, `scheme301` or `comment7`;
 * the paths that set a mark and those that read it must build the key alike. News is kept in this
 * module instead, so its read counts are shared by every site in the process.
 */
import type { NewsArticle, ProfessorDetail, SchemeRecord } from '../../src/sportsInfo/request/records.ts';
import { experts } from '../content/sports/experts.ts';
import { allFixtures, fixturesOn } from '../content/sports/fixtures.ts';
import { matchProviders, sports } from '../content/sports/leagues.ts';
import { article, headlines, sources } from '../content/sports/news.ts';
import { portrait, type Scheme, scene } from '../state/SportsDesk.ts';
import { paged } from './paged.ts';
import { type ApiTable, type Call, forFullMembers, forMembers, ok, refused, tell } from './types.ts';

const HOUR = 3_600_000;
const isTrue = (text?: string) => text === 'true' || text === '1';
const done = () => ({ ...ok({}), success: true });
const gone = (call: Call) => refused('1', tell(call, '内容已下架', 'This is no longer there'));

/**
 * Takes each run of digits, whatever stands around it: `[103]` gives 103 alone, and `1,2` gives 1
 * and 2. Missing or empty text gives an empty list, which the callers read as no filter.
 */
const idsIn = (text = ''): number[] => (text.match(/\d+/g) ?? []).map(Number);

/** Asked as all (0), one sport, or those without a tag of their own (-1). */
const isOfSport = (asked: string | undefined, sport: unknown) =>
  !Number(asked) || (asked === '-1' ? Number(sport) > 2 : Number(asked) === Number(sport));

/**
 * An expert's id is their place in `experts` plus one. An id beyond the list still yields a
 * record, with name and texts undefined, so callers check the id first. Followers are a fixed base
 * plus the marks on the desk: expert 3 with two followers shows 860 * 3 + 2 = 2582. Tips with a
 * result above 0 are history, the rest are current.
 */
function expert(call: Call, id: number): ProfessorDetail {
  const { desk } = call.state;
  const [professorName, tag, introduction, hotStatus] = experts[id - 1] ?? [];
  const own = desk.schemes.filter(({ professorId }) => professorId === id);
  const history = own.filter(({ result }) => result > 0);
  return {
    id,
    professorName,
    professorPhoto: portrait(id),
    profile: hotStatus ? portrait(id) : '',
    hotStatus,
    tag,
    introduction,
    isAttention: desk.has(call.session.member?.username, `expert${id}`),
    attention: 860 * id + desk.countOf(`expert${id}`),
    redContinuous: id % 4 === 0 ? 0 : id,
    yieldRate: id % 3 === 0 ? 236 : 148,
    hitPercents: `${52 + id * 3}%`,
    sportsCurrent: own.length - history.length,
    sportsSession: history.length,
    tenHistory: history.slice(0, 10).map(({ result }) => result),
  };
}

/**
 * Makes the record for one asker and leaves the stored tip as it is. The marks are added to the
 * tip's own `likeCount` in the copy only; writing the sum back would add them again at the next
 * request. `fixtures` is taken out and not sent.
 */
function schemeFor(call: Call, { fixtures, ...scheme }: Scheme): SchemeRecord {
  const { desk } = call.state;
  const name = call.session.member?.username;
  return {
    ...scheme,
    isAttention: desk.has(name, `expert${scheme.professorId}`),
    isLike: desk.has(name, `scheme${scheme.id}`),
    likeCount: scheme.likeCount + desk.countOf(`scheme${scheme.id}`),
    commentCount: desk.commentsOn(scheme.id).length,
  };
}

/** The tips home's list, an expert's, and a single tip are one path. */
function schemes(call: Call) {
  const { fields, state } = call;
  const professors = idsIn(fields.professorIds);
  // Asking by `id` lifts the split between open and settled tips, so a settled one can still be
  // opened, but the other filters still apply to it. Without an id, `isHistory` of `2` gives the
  // settled tips and anything else the open ones. A tip on several matches is found under the
  // sport of each.
  const found = state.desk.schemes.filter(
    (scheme) =>
      (!fields.id || scheme.id === Number(fields.id)) &&
      (!professors.length || professors.includes(scheme.professorId)) &&
      (fields.id || (fields.isHistory === '2' ? scheme.result > 0 : scheme.result === 0)) &&
      (!isTrue(fields.isHot) || scheme.hotStatus === 1) &&
      scheme.fixtures.some(({ sportTypeId }) => isOfSport(fields.sportTypeId, sportTypeId)),
  );
  const page = paged(found, fields);
  return ok({ ...page, list: page.list.map((scheme) => schemeFor(call, scheme)) });
}

function matches({ fields, state }: Call) {
  const { apiId, eventTime, leagueId, sportTypeId } = fields;
  const leagues = idsIn(leagueId);
  // Counts the open tips on each match. One tip on two matches adds one to both, and when `isHot`
  // is asked for, only hot tips count.
  const tips = new Map<string, number>();
  for (const { fixtures, result, hotStatus } of state.desk.schemes) {
    if (result || (isTrue(fields.isHot) && !hotStatus)) continue;
    for (const { eventId } of fixtures) tips.set(eventId, (tips.get(eventId) ?? 0) + 1);
  }
  // Without a day, the search runs over all fixtures. `startsAt` and `day` are dropped from the
  // answer, and a match without tips gets a count of 0.
  const found = (eventTime ? fixturesOn(eventTime) : allFixtures())
    .filter(
      (match) =>
        (!apiId || match.apiId === Number(apiId)) &&
        isOfSport(sportTypeId, match.sportTypeId) &&
        (!leagues.length || leagues.includes(match.leagueId)) &&
        (!isTrue(fields.schemeCountNotZero) || tips.has(match.eventId)),
    )
    .map(({ startsAt, day, ...match }) => ({ ...match, schemeInfoCount: tips.get(match.eventId) ?? 0 }));
  return ok(paged(found, fields));
}

/**
 * Built once when the module loads, with numbers worked out from the index so that they come out
 * the same at each start: article 9001 begins with 120 + 7919 = 8039 reads.
 */
const news: NewsArticle[] = Array.from({ length: 55 }, (_, index) => {
  const [infoType, title, pictures] = headlines[index % headlines.length] ?? ['other', '', 0];
  const covers = Array.from({ length: pictures }, (__, place) => scene(index + place));
  return {
    infoId: 9000 + index,
    title,
    source: sources[index % sources.length],
    sourceLogo: portrait(index),
    readCount: 120 + ((index * 7919) % 30_000),
    instructionImg: covers,
    isHot: index % 3 === 0,
    infoType,
    infoDetail: article(title, covers),
  };
});

/**
 * Counts the time back from now at each answer, so the news never grows old: 9000 is 2 hours old,
 * 9001 is 4, and the last, 9054, is 110. The stored article gets no time of its own.
 */
const published = (item: NewsArticle): NewsArticle => ({
  ...item,
  publishTime: Date.now() - (Number(item.infoId) - 8999) * 2 * HOUR,
});

/** Matches, experts with their tips, and news. */
export const sportsInfo: ApiTable = {
  '/info-api/professor/info.html': (call) => {
    const { professorId } = call.fields;
    if (professorId) {
      const isKnown = Boolean(experts[Number(professorId) - 1]);
      return ok(isKnown ? [expert(call, Number(professorId))] : []);
    }
    return ok(
      paged(
        experts.map((_, index) => expert(call, index + 1)),
        call.fields,
      ),
    );
  },
  '/info-api/professor/attention.html': forFullMembers((call) => {
    const { professorId, attention } = call.fields;
    // Checked before marking, so that no mark is kept for an expert who isn't there.
    if (!experts[Number(professorId) - 1]) return gone(call);
    call.state.desk.mark(call.member.username, `expert${professorId}`, isTrue(attention));
    return done();
  }),

  '/info-api/schemeInfo/list.html': schemes,
  '/info-api/schemeInfo/read.html': forMembers((call) => {
    const scheme = call.state.desk.schemes.find(({ id }) => id === Number(call.fields.schemeInfoId));
    if (!scheme) return gone(call);
    scheme.readCount += 1;
    return done();
  }),
  '/info-api/schemeInfo/like.html': forFullMembers((call) => {
    call.state.desk.mark(call.member.username, `scheme${call.fields.id}`, true);
    return done();
  }),

  '/info-api/comment/list.html': (call) => {
    const { desk } = call.state;
    const name = call.session.member?.username;
    const page = paged(desk.commentsOn(Number(call.fields.schemeInfoId)), call.fields);
    const list = page.list.map((comment) => ({
      ...comment,
      own: comment.userName === name,
      isLike: desk.has(name, `comment${comment.id}`),
      likeCount: comment.likeCount + desk.countOf(`comment${comment.id}`),
    }));
    return ok({ ...page, list });
  },
  '/info-api/comment/publish.html': forFullMembers((call) => {
    const { messageId, content = '', replyTo } = call.fields;
    const { desk } = call.state;
    // An unknown tip gives undefined here and is refused just like one with closed comments, so
    // past this point the tip exists.
    if (desk.schemes.find(({ id }) => id === Number(messageId))?.isComment !== 1) {
      return refused('1', tell(call, '该方案暂不支持评论', 'Comments are closed'));
    }
    // A text of 128 passes and one of 129 doesn't. `length` counts UTF-16 units, so many emoji
    // take two.
    if (!content || content.length > 128) {
      return refused('1', tell(call, '内容长度应在1-128之间', 'Between 1 and 128 characters, please'));
    }
    // Goes to the front because the list is read newest first. This has to be the desk's own list,
    // as nothing stores it afterwards. The word `null` sent as `replyTo` means no one.
    desk.commentsOn(Number(messageId)).unshift({
      id: desk.nextComment(),
      vipLevel: 'VIP1',
      nickname: call.member.nickname ?? '',
      userName: call.member.username,
      content,
      createTime: Date.now(),
      likeCount: 0,
      replyTo: replyTo && replyTo !== 'null' ? replyTo : '',
    });
    return done();
  }),
  '/info-api/comment/like.html': forFullMembers((call) => {
    call.state.desk.mark(call.member.username, `comment${call.fields.id}`, true);
    return done();
  }),
  '/info-api/comment/report.html': forFullMembers((call) => {
    const { schemeCommentId, reportType, reportReason } = call.fields;
    const { desk } = call.state;
    if (!desk.comment(Number(schemeCommentId))) return gone(call);
    desk.reports.push({ schemeCommentId, reportType, reportReason, by: call.member.username });
    return done();
  }),

  '/info-api/matchEventSportType/list.html': () =>
    ok(
      matchProviders.map(({ apiId, apiName, sports: played }) => ({
        apiId,
        apiName,
        list: sports
          .filter(({ id }) => played.includes(id))
          .map(({ id, name }) => ({ sportTypeId: id, sportTypeName: name })),
      })),
    ),
  '/info-api/matchEvent/list.html': matches,
  '/info-api/matchEventLeague/list.html': ({ fields }) => {
    const leagues = sports.find(({ id }) => id === Number(fields.sportTypeId))?.leagues ?? [];
    return ok({
      list: leagues.map(([leagueId, leagueName, indexCode]) => ({ leagueId, leagueName, indexCode })),
    });
  },

  '/info-api/informationNews/list.html': ({ fields }) => {
    const { tabType } = fields;
    // `hot` cuts across the kinds of news; any other tab has to equal `infoType`, so a missing or
    // unknown tab finds nothing.
    const found = news.filter(({ isHot, infoType }) => (tabType === 'hot' ? isHot : infoType === tabType));
    const page = paged(found, fields);
    // The article's body is left out of lists and comes with the detail path only.
    return ok({ ...page, list: page.list.map(({ infoDetail, ...item }) => published(item)) });
  },
  '/info-api/informationNews/detail.html': (call) => {
    const found = news.find(({ infoId }) => String(infoId) === call.fields.infoId);
    return found ? ok(published(found)) : gone(call);
  },
  '/info-api/informationNews/read.html': ({ fields }) => {
    const found = news.find(({ infoId }) => String(infoId) === fields.infoId);
    if (found) found.readCount = Number(found.readCount) + 1;
    return done();
  },
};
