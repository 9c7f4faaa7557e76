/*
 * Answers for anchors, their rooms, matches and posts. login.html hands out a token made from the
 * session id; loginToken.html takes it back and notes the time in state.desk.liveGuests, and the
 * handlers wrapped in forGuests answer only while that note is fresh. Likes and follows are marks
 * in state.desk under keys such as post3 or anchor2, written by one pair of handlers and read back
 * by the lists for their flags and counts. Rooms and posts themselves are computed anew for each
 * request.
 */
import type {
  AnchorDynamicRecord,
  AnchorLiveRecord,
  AnchorRoomRecord,
} from '../../src/sportsInfo/request/records.ts';
import { anchors, posts } from '../content/sports/anchors.ts';
import { allFixtures } from '../content/sports/fixtures.ts';
import { portrait, scene } from '../state/SportsDesk.ts';
import { paged } from './paged.ts';
import { type ApiTable, type Call, ok, refused, tell } from './types.ts';

/**
 * In milliseconds. REMEMBERED below is a sixth of it, 600,000 ms or ten minutes.
 */
const HOUR = 3_600_000;
const two = (part: number) => String(part).padStart(2, '0');
/**
 * bare cuts off this many characters without looking at them, so it may only be given paths that
 * begin with this root. contextInfo.html sends the root as imgRoot, from which the full address
 * can be put together again.
 */
const FILES = '/fserver/files/';
/** The live-streaming site names its pictures without their root. */
const bare = (path: string) => path.slice(FILES.length);

/**
 * The envelope of the live-streaming answers, with success and model where ok and refused are used
 * elsewhere.
 */
const given = (model: unknown, paging?: object) => ({ success: true, model, paging });
const denied = (message: string) => ({ success: false, message });

/** That site forgets its guests sooner than a member leaves the app. */
const REMEMBERED = HOUR / 6;

/** Whoever has not shown the guest token there of late is nobody to that site. */
const forGuests = (answer: (call: Call) => unknown) => (call: Call) =>
  Date.now() - (call.state.desk.liveGuests.get(call.session.sid) ?? 0) < REMEMBERED
    ? answer(call)
    : denied(tell(call, '会话已失效', 'The session has ended'));

/** There, too, only members may like and follow. */
const forLiveMembers = (answer: (call: Call, name: string) => unknown) =>
  forGuests((call) => {
    // forGuests runs first, so a visitor whose token has lapsed hears of the ended session before
    // being asked to sign in.
    const name = call.session.member?.username;
    return name ? answer(call, name) : denied(tell(call, '请先登录', 'Please sign in first'));
  });

/** Seven anchors have matches today; the first two have two. */
function liveMatches(): (AnchorLiveRecord & { anchorId: number })[] {
  const today = new Date().getDate();
  const matches = allFixtures().filter(({ startsAt }) => new Date(startsAt).getDate() === today);
  const [on, coming] = ['running', 'notStarted'].map((wanted) =>
    matches.filter(({ status }) => status === wanted),
  );
  // Up to five running matches come first, then those still to start, and the whole day's matches
  // fill what is left of nine places. With five running and three to come, one place is left to
  // fill.
  const shown = [...(on ?? []).slice(0, 5), ...(coming ?? []), ...matches].slice(0, 9);
  return shown.map((match, index) => {
    // Places 0 to 6 go to anchors 1 to 7; places 7 and 8 go back to anchors 1 and 2.
    const anchorId = index < 7 ? index + 1 : index - 6;
    return {
      anchorId,
      anchorNickname: anchors[anchorId - 1]?.[0],
      avatarUrl: portrait(anchorId + 3),
      leagueName: match.leagueName,
      homeName: match.homeName,
      homeTeamLogo: match.homeIconUrl,
      awayName: match.awayName,
      awayTeamLogo: match.awayIconUrl,
      liveInfo: {
        home_score: match.homeScore,
        away_score: match.awayScore,
        period: match.status === 'running' ? '下半场' : '',
      },
      showStatus: match.status === 'notStarted' ? '1' : '0',
      liveStartTime: match.startsAt,
      roomId: 700 + anchorId,
      apiId: match.apiId,
      eventId: match.eventId,
      sportTypeId: match.sportTypeId,
      eventStatus: match.status,
    };
  });
}

/**
 * An anchor's id is the place in the anchors list plus one, here as in the other handlers.
 * Reordering that list would move follows to other anchors, because the marks are kept by id.
 */
const rooms = ({ state, session }: Call): AnchorRoomRecord[] =>
  anchors.map(([anchorNickname, sign, isOnAir], index) => ({
    anchorId: index + 1,
    anchorNickname,
    avatarUrl: bare(portrait(index + 4)),
    showStatus: isOnAir ? '0' : '1',
    isFocusAnchor: state.desk.has(session.member?.username, `anchor${index + 1}`),
    roomName: sign || `${anchorNickname}的直播间`,
  }));

/**
 * Makes 46 posts, each three hours older than the one before, with id 1 as the newest. Times count
 * back from the moment of the call. The array is new each time, so topLikesDynamic.html may sort
 * it in place.
 */
const allPosts = ({ state, session }: Call): (AnchorDynamicRecord & { at: number })[] =>
  Array.from({ length: 46 }, (_, index) => {
    const anchorId = (index % anchors.length) + 1;
    const at = Date.now() - index * 3 * HOUR;
    const date = new Date(at);
    // The number of pictures goes round in sixes: the first post has one, the second three, the
    // third none, which leaves its dynamicUrls empty.
    const pictures = Array.from({ length: [1, 3, 0, 2, 4, 9][index % 6] ?? 0 }, (__, place) =>
      bare(scene(index + place)),
    );
    const isLiked = state.desk.has(session.member?.username, `post${index + 1}`);
    // The field at is extra: both list handlers strip it before they answer. Likes start from a
    // fixed number and grow with the marks: index 11 gives 407 % 400 = 7, plus what countOf finds.
    return {
      at,
      id: index + 1,
      anchorId,
      nickname: anchors[anchorId - 1]?.[0],
      avatarUrl: bare(portrait(anchorId + 3)),
      popularityCount: 1200 * anchorId,
      pushTime: `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${date.toTimeString().slice(0, 8)}`,
      dynamicContent: posts[index % posts.length],
      dynamicCover: '',
      dynamicUrls: pictures.join(','),
      likeStatus: isLiked ? '1' : '0',
      likeTotal: ((index * 37) % 400) + state.desk.countOf(`post${index + 1}`),
    };
  });

/**
 * Builds the handler for setting or clearing one kind of mark. The key is the kind followed by the
 * id sent, so dynamicId 3 gives post3, the same key that allPosts reads.
 */
const mark = (kind: string, field: string, isOn: boolean) =>
  forLiveMembers(({ state, fields }, name) => {
    state.desk.mark(name, `${kind}${fields[field]}`, isOn);
    return given({});
  });

/** Anchors and their matches. The live-streaming site is a second server; here it has the first one's address. */
export const liveSite: ApiTable = {
  '/live-api/liveUser/login.html': ({ siteUrl, session, state, answerHeaders }) => {
    // The token below names this session, so the session is kept and its cookie sent along;
    // loginToken.html compares the token with the sid of the session that asks.
    answerHeaders['Set-Cookie'] = state.sessions.keep(session);
    const { protocol, host } = new URL(siteUrl);
    // The {0} is sent as it stands, not filled in here; the host, with its port if there is one,
    // goes separately as domain. The inner model is wanted too, so the answer nests one model in
    // another.
    return given({ model: { url: `${protocol}//{0}`, domain: host, token: `guest-${session.sid}` } });
  },
  '/info-api/anchorLive/list.html': ({ fields }) => {
    const found = liveMatches().filter(
      ({ anchorId }) => !fields.anchorId || anchorId === Number(fields.anchorId),
    );
    // The app reads this list with the main site's envelope, so success is added to what ok gives.
    return { ...ok(paged(found, fields)), success: true };
  },
  '/api/user/app/passport/loginToken.html': (call) => {
    const { session, state, fields } = call;
    if (fields.token !== `guest-${session.sid}`) return refused('1', tell(call, '令牌无效', 'Unknown token'));
    // The ten minutes count from here. forGuests only reads this time, so a busy guest must show
    // the token again as well.
    state.desk.liveGuests.set(session.sid, Date.now());
    return given({});
  },
  '/api/user/context/contextInfo.html': forGuests(({ siteUrl }) => ({
    ...given({}),
    imgRoot: siteUrl.replace(/\/$/, '') + FILES,
  })),
  '/api/setting/home/nav.html': forGuests(() =>
    given([
      { id: 11, menuName: '推荐' },
      { id: 12, menuName: '直播' },
    ]),
  ),
  '/api/room/home/room.html': forGuests((call) => {
    // 12 is the id that nav.html gives to the live menu. Any other choice gets an empty list, with
    // paging in the same shape.
    if (call.fields.navigate1 !== '12') return given([], paged([], call.fields).paging);
    const { list, paging } = paged(rooms(call), call.fields);
    return given(list, paging);
  }),
  '/api/user/anchor/dynamic/anchorInfo.html': forGuests((call) => {
    const { fields, state, session } = call;
    // A missing or unreadable id becomes NaN, finds no anchor and ends in the denial below.
    const id = Number(fields.anchorId);
    const [nickname, sign] = anchors[id - 1] ?? [];
    if (!nickname) return denied(tell(call, '主播不存在', 'There is no such anchor'));
    // The key that focus.html and cancelFocus.html write. The name hides the outer function mark
    // inside this handler.
    const mark = `anchor${id}`;
    return given({
      nickname,
      sign,
      avatarUrl: bare(portrait(id + 3)),
      coverImage: bare(scene(id)),
      levelImage: '',
      focusCount: 320 * id + state.desk.countOf(mark),
      popularityCount: 1200 * id,
      userIsFans: state.desk.has(session.member?.username, mark),
    });
  }),
  '/api/user/anchor/dynamic/list.html': forGuests((call) => {
    const { anchorId, beginTime, endTime } = call.fields;
    // pushTime has a fixed width with the year first, so comparing strings compares times. The
    // begin is included, the end is not; an empty bound sets no limit.
    const found = allPosts(call).filter(
      (post) =>
        (!anchorId || post.anchorId === Number(anchorId)) &&
        (!beginTime || (post.pushTime ?? '') >= beginTime) &&
        (!endTime || (post.pushTime ?? '') < endTime),
    );
    const { list, paging } = paged(found, call.fields);
    return given(
      list.map(({ at, ...post }) => post),
      paging,
    );
  }),
  '/api/user/anchor/dynamic/topLikesDynamic.html': forGuests((call) =>
    given(
      allPosts(call)
        .sort((one, other) => Number(other.likeTotal) - Number(one.likeTotal))
        .slice(0, 3)
        .map(({ at, ...post }) => post),
    ),
  ),
  '/api/user/anchor/dynamic/like.html': mark('post', 'dynamicId', true),
  '/api/user/anchor/dynamic/unLike.html': mark('post', 'dynamicId', false),
  '/api/user/room/focus.html': mark('anchor', 'anchorId', true),
  '/api/user/room/cancelFocus.html': mark('anchor', 'anchorId', false),
};
