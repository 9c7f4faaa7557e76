import type { CallCache, CallOptions, Transport } from '@/core/http/types';
import { Global, getUrlPath } from './Global';
import { infoPaths } from './infoPaths';
import type {
  AnchorDynamicRecord,
  AnchorLiveRecord,
  AnchorProfileRecord,
  AnchorRoomRecord,
  CommentRecord,
  InfoAnswer,
  InfoPage,
  LiveAnswer,
  LiveMenuItem,
  LiveSession,
  MatchEvent,
  MatchEventLeague,
  MatchProvider,
  NewsArticle,
  NewsItem,
  ProfessorDetail,
  ProfessorSummary,
  SchemeRecord,
} from './records';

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

function send<Answer>(verb: Verb, isJson: boolean, path: string, rest: Parameters<LineMethod<Answer>>) {
  const [params, options, cache] = rest;
  const { httpServer } = Global;
  const call = httpServer?.[verb]?.bind(httpServer) as Transport[Verb] | undefined;
  if (!call) throw new Error(`No transport for ${path}`);
  return call<Answer>(path, { ...params }, options, cache, isJson);
}

const onLine =
  (verb: Verb, isJson = false) =>
  <Data>(path: string): LineMethod<InfoAnswer<Data>> =>
  (...rest) =>
    send(verb, isJson, getUrlPath(path), rest);

const onSite =
  (verb: Verb, isJson = false) =>
  <Model>(path: string): SiteMethod<LiveAnswer<Model>> =>
  (sitePath, ...rest) =>
    send(verb, isJson, sitePath + path, rest);

const query = onLine('ajaxGet');
const form = onLine('ajaxPost');
const json = onLine('ajaxPost', true);
/** The call's own fields alone. */
const ownJson = onLine('_ajaxPost', true);

const siteQuery = onSite('ajaxGet');
const siteForm = onSite('_ajaxPost');
const siteJson = onSite('_ajaxPost', true);

const { live, anchor, forehead, information, schedule, user, chat, site, errors } = infoPaths;

/** The package's catalogue of server calls. */
export const InfoHttpApiMap = {
  brokeNews: {
    getProfessorList: query(forehead.professor),
    getProgramList: query<InfoPage<SchemeRecord>>(forehead.programList),
    getMyAttentionList: form(forehead.myAttention),
    getSportsSelectList: form(forehead.sportsSelect),
    getHerald: query(schedule.herald),
    getReadSchemeInfo: query(forehead.readSchemeInfo),
  },
  professor: {
    /** Asked with an expert's id, a list that holds this expert alone. */
    getProfessorDetails: form<ProfessorDetail[]>(forehead.professorDetails),
    /** The same path, asked without one. */
    getProfessorPage: form<InfoPage<ProfessorSummary>>(forehead.professorDetails),
    getProfessorProgramList: form(forehead.professorProgramList),
    setMyAttention: json(forehead.attention),
    getReadSchemeInfo: query(forehead.readSchemeInfo),
  },
  program: {
    /** The same list as the tips', narrowed to one by its id. */
    getProgramDetails: form<InfoPage<SchemeRecord>>(forehead.programList),
    getCommentList: form<InfoPage<CommentRecord>>(forehead.commentList),
    setComment: json(forehead.comment),
    setLiked: ownJson(forehead.liked),
    setProgramLiked: ownJson(forehead.programLike),
    setRePort: json(forehead.report),
  },
  schedule: {
    getSportTypeList: query<MatchProvider[]>(schedule.sportType),
    getMatchList: ownJson<InfoPage<MatchEvent>>(schedule.match),
    getMatchDetail: query(schedule.detail),
    getLeagueList: query<InfoPage<MatchEventLeague>>(schedule.league),
    getVideo: form(schedule.video),
    setAttention: form(schedule.attention),
    getMyAttention: query(schedule.myAttention),
  },
  information: {
    getNewsList: query<InfoPage<NewsItem>>(information.list),
    getNewsDetail: query<NewsArticle>(information.detail),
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
    getDomain: ownJson(live.getDomain) as LineMethod<LiveAnswer<{ model?: LiveSession }>>,
    liveLoginToken: siteForm(live.loginToken),
    getNavList: siteForm<LiveMenuItem[]>(live.navList),
    getHomeRoomList: siteJson<AnchorRoomRecord[]>(live.homeRoomList),
    getAnchorLiveList: query<InfoPage<AnchorLiveRecord>>(anchor.anchorLiveList),
    getAnchorInfo: siteJson<AnchorProfileRecord>(anchor.anchorInfo),
    getAnchorDynamicList: siteJson<AnchorDynamicRecord[]>(anchor.anchorDynamicList),
    likeDynamic: siteJson(anchor.likeDynamic),
    unLikeDynamic: siteJson(anchor.unLikeDynamic),
    focus: siteJson(anchor.focus),
    cancelFocus: siteJson(anchor.cancelFocus),
    liveContext: siteJson(live.contextInfo),
    getMostLike: siteQuery<AnchorDynamicRecord[]>(anchor.mostLike),
  },
};
