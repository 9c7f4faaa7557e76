/*
 * Builds the catalogue of calls that the rest of the package makes to its servers. Small factories
 * fix the verb and the body's form, then take a path and perhaps a reader, and give back a
 * function that sends. A call runs through `send`, which finds the transport in `Global`, and then
 * through the reader, which reshapes the payload. There are two families: calls on the server line
 * carry their payload in `data`, and calls on the live-streaming site carry it in `model`. The
 * catalogue may be built before the host has configured anything, because `Global` is read when a
 * call is made.
 */
import type { CallCache, CallOptions, Transport } from '@/core/http/types';
import { Global, getUrlPath } from './Global';
import { infoPaths } from './infoPaths';
import { type Read, read } from './read';
import type { InfoAnswer, LiveAnswer } from './records';

/**
 * These are the names of a full transport's methods; the one in `Global` may lack some of them.
 */
type Verb = keyof Transport;

/** A call on the server line. It resolves to the answer, or to nothing when none came. */
type LineMethod<Answer> = (
  params?: object,
  options?: CallOptions,
  cache?: CallCache,
) => Promise<Answer | undefined>;

/** A call on the live-streaming site, whose address goes first. */
type SiteMethod<Answer> = (
  sitePath: string,
  ...rest: Parameters<LineMethod<Answer>>
) => ReturnType<LineMethod<Answer>>;

/**
 * Sends one call through the transport of the moment. `path` must be complete by now, as nothing
 * is put before it here.
 */
async function send<Answer>(
  verb: Verb,
  isJson: boolean,
  path: string,
  rest: Parameters<LineMethod<Answer>>,
): Promise<Answer | undefined> {
  const [params, options, cache] = rest;
  const { httpServer } = Global;
  // Taken out of its object, a method would lose its `this`; `bind` gives it back. The result is
  // undefined both without a transport and with one that lacks this verb.
  const call = httpServer?.[verb]?.bind(httpServer) as Transport[Verb] | undefined;
  // The function is async, so callers see a rejected promise and no direct throw. `tryApi` turns
  // that into an undefined answer for calls made through a container.
  if (!call) throw new Error(`No transport for ${path}`);
  // The spread hands on a copy, and an empty object where no params were given.
  return call<Answer>(path, { ...params }, options, cache, isJson);
}

// An answer stays the same record: what the host has told the member of it is known by that.

const onLine =
  (verb: Verb, isJson = false) =>
  <Data>(path: string, read?: Read<Data | undefined>): LineMethod<InfoAnswer<Data>> =>
  async (...rest) => {
    // The address is put together at each call, so a base set later through `setGlobal` counts
    // from the next call on.
    const answer = await send<InfoAnswer<Data>>(verb, isJson, getUrlPath(path), rest);
    // The reader also runs on an answer whose `data` is missing, so it must cope with undefined.
    // With no answer at all it is skipped.
    if (answer && read) answer.data = read(answer.data);
    return answer;
  };

/**
 * Differs from `onLine` in two ways: the caller's first argument goes before the path in place of
 * the configured base, and the reader works on `model`. The remaining arguments pass through in
 * the same order.
 */
const onSite =
  (verb: Verb, isJson = false) =>
  <Model>(path: string, read?: Read<Model | undefined>): SiteMethod<LiveAnswer<Model>> =>
  async (sitePath, ...rest) => {
    const answer = await send<LiveAnswer<Model>>(verb, isJson, sitePath + path, rest);
    if (answer && read) answer.model = read(answer.model);
    return answer;
  };

/**
 * Each of these still needs a path. `query(information.detail, read.article)`, for one, gives a
 * function that takes params, options and cache.
 */
const query = onLine('ajaxGet');
const form = onLine('ajaxPost');
const json = onLine('ajaxPost', true);
/** The call's own fields alone. */
const ownJson = onLine('_ajaxPost', true);

/**
 * Posts to the site go out by `_ajaxPost`, as `ownJson` does. With a transport that has no such
 * method, like `InfoHttpService`, they are rejected before anything is sent; `siteQuery` needs
 * just `ajaxGet`.
 */
const siteQuery = onSite('ajaxGet');
const siteForm = onSite('_ajaxPost');
const siteJson = onSite('_ajaxPost', true);

/**
 * Names the groups of paths. They don't match the catalogue's sections one to one: `getHerald`
 * sits among the tips but takes its path from `schedule`, and the `anchor` section draws on both
 * `live` and `anchor`.
 */
const { live, anchor, forehead, information, schedule, user, chat, site, errors } = infoPaths;

/** The package's catalogue of server calls. */
export const InfoHttpApiMap = {
  brokeNews: {
    getProfessorList: query(forehead.professor),
    getProgramList: query(forehead.programList, read.schemePage),
    getMyAttentionList: form(forehead.myAttention),
    getSportsSelectList: form(forehead.sportsSelect),
    getHerald: query(schedule.herald),
    getReadSchemeInfo: query(forehead.readSchemeInfo),
  },
  professor: {
    /** Asked with an expert's id, a list that holds this expert alone. */
    getProfessorDetails: form(forehead.professorDetails, read.experts),
    /** The same path, asked without one. */
    getProfessorPage: form(forehead.professorDetails, read.expertPage),
    getProfessorProgramList: form(forehead.professorProgramList),
    setMyAttention: json(forehead.attention),
    getReadSchemeInfo: query(forehead.readSchemeInfo),
  },
  program: {
    /** The same list as the tips', narrowed to one by its id. */
    getProgramDetails: form(forehead.programList, read.schemePage),
    getCommentList: form(forehead.commentList, read.commentPage),
    setComment: json(forehead.comment),
    setLiked: ownJson(forehead.liked),
    setProgramLiked: ownJson(forehead.programLike),
    setRePort: json(forehead.report),
  },
  schedule: {
    getSportTypeList: query(schedule.sportType, read.providers),
    getMatchList: ownJson(schedule.match, read.matchPage),
    getMatchDetail: query(schedule.detail),
    getLeagueList: query(schedule.league, read.leaguePage),
    getVideo: form(schedule.video),
    setAttention: form(schedule.attention),
    getMyAttention: query(schedule.myAttention),
  },
  information: {
    getNewsList: query(information.list, read.newsPage),
    getNewsDetail: query(information.detail, read.article),
    getNewsRead: query(information.read),
  },
  chat: {
    getChatList: query(chat.list),
    setMessage: form(chat.message),
    setShowOrder: form(chat.showOrder),
    setDisconnect: query(chat.disconnect),
  },
  site: {
    getSiteConfig: query(site.config),
    getCarousel: query(site.carousel),
    getFloatPic: query(site.floatPic),
  },
  user: {
    setLogin: form(user.loginSave),
    setLogout: form(user.logout),
    getUserInfo: form(user.getUserInfo),
    setRegister: form(user.registerSave),
  },
  errors: { set606: form(errors._606) },
  anchor: {
    /** On the server line, yet answered as the live-streaming site answers. */
    getDomain: (...rest: Parameters<LineMethod<unknown>>) =>
      siteJson(live.getDomain, read.liveLogin)(getUrlPath(''), ...rest),
    liveLoginToken: siteForm(live.loginToken),
    getNavList: siteForm(live.navList, read.liveMenu),
    getHomeRoomList: siteJson(live.homeRoomList, read.rooms),
    getAnchorLiveList: query(anchor.anchorLiveList, read.livePage),
    getAnchorInfo: siteJson(anchor.anchorInfo, read.anchor),
    getAnchorDynamicList: siteJson(anchor.anchorDynamicList, read.posts),
    likeDynamic: siteJson(anchor.likeDynamic),
    unLikeDynamic: siteJson(anchor.unLikeDynamic),
    focus: siteJson(anchor.focus),
    cancelFocus: siteJson(anchor.cancelFocus),
    liveContext: siteJson(live.contextInfo),
    getMostLike: siteQuery(anchor.mostLike, read.posts),
  },
};
