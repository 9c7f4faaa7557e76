import type { ApiEnvelope } from '@/core/http/types';

// What the server says, field by field as the screens read it. Ids and counts come now as numbers, now as texts.

type Id = number | string;
type Count = number | string;
/** Milliseconds since 1970, or a text that a date can be made of. */
export type Moment = number | string;

/** The answer of the package's paths on the server line; "0" is success. */
export interface InfoAnswer<Data = unknown> extends ApiEnvelope<Data> {
  success?: boolean;
}

interface InfoPaging {
  totalCount?: number;
  nextPage?: number;
  lastPage?: boolean;
  firstPage?: boolean;
}

/** A page of a list; a few lists tell their length as `total`. */
export interface InfoPage<Row> {
  list?: Row[];
  paging?: InfoPaging;
  total?: number;
}

/** The answer of the live-streaming site's paths. */
export interface LiveAnswer<Model = unknown> {
  success?: boolean;
  model?: Model;
  paging?: InfoPaging;
  message?: string;
  /** Stands before the site's relative picture paths. */
  imgRoot?: string;
}

/** An expert, as lists show them. */
export interface ProfessorSummary {
  id: Id;
  professorName?: string;
  professorPhoto?: string;
  /** With one, the picture gets a ring. */
  profile?: string;
  /** 1 is hot; others than 0 are shown first. */
  hotStatus?: number;
  isAttention?: boolean;
  /** How many tips the expert has open now. */
  sportsCurrent?: number;
  tag?: string;
  /** How many of the last tips won in a row. */
  redContinuous?: Count;
  yieldRate?: Count;
  introduction?: string;
}

/** The same expert on a page of their own. */
export interface ProfessorDetail extends ProfessorSummary {
  /** With its percent sign. */
  hitPercents?: string;
  /** How many tips are history. */
  sportsSession?: number;
  /** How many members follow the expert. */
  attention?: number;
  /** The last tips, nearest first: 1 won, 2 lost, 3 drawn. */
  tenHistory?: number[];
}

/** What an expert bets on in a match. */
export interface PlayOption {
  content?: string;
  odds?: string;
  /** 1 is the expert's pick. */
  selected?: number;
}

/** A match that a tip covers. */
export interface SchemeMatch {
  sportsTime?: Moment;
  leagueName?: string;
  home?: string;
  guest?: string;
  apiId?: Id;
  eventIds?: Id;
  sportTypeId?: Id;
  sportsPlay?: string;
  playDetails?: PlayOption[];
}

/** An expert's tip, which the server calls a scheme. */
export interface SchemeRecord {
  id: Id;
  professorId?: Id;
  professorName?: string;
  profile?: string;
  tag?: string;
  redContinuous?: Count;
  introduction?: string;
  isAttention?: boolean;
  yieldRate?: Count;
  hotStatus?: number;
  /** 0 is open; 1 won, 2 lost, 3 drawn. */
  result?: number;
  bettingType?: string;
  schemeInfoTitle?: string;
  /** HTML. */
  schemeInfoDesc?: string;
  readCount?: Count;
  commentCount?: Count;
  likeCount?: Count;
  isLike?: boolean;
  /** 0 closes the comments. */
  isComment?: number;
  publishTime?: Moment;
  messageMatchList?: SchemeMatch[];
}

export interface CommentRecord {
  id: Id;
  /** Such as "VIP12". */
  vipLevel?: string;
  own?: boolean;
  nickname?: string;
  userName?: string;
  content?: string;
  createTime?: Moment;
  isLike?: boolean;
  likeCount?: Count;
  /** The login name of whoever it answers. */
  replyTo?: string;
}

export interface SportType {
  sportTypeId: Id;
  sportTypeName?: string;
}

/** Whose matches the schedule shows. */
export interface MatchProvider {
  apiId: Id;
  apiName?: string;
  list?: SportType[];
}

export interface SessionScore {
  homeScore?: Count;
  awayScore?: Count;
}

export interface SoccerInfo {
  homeRedCard?: Count;
  homeYellowCard?: Count;
  awayYellowCard?: Count;
  awayRedCard?: Count;
  homeCorner?: Count | null;
  awayCorner?: Count | null;
}

export interface MatchEvent {
  apiId: Id;
  eventId: Id;
  /** 1 is football, 2 basketball. */
  sportTypeId?: Id;
  status?: 'notStarted' | 'running' | 'pending' | 'completed' | (string & {});
  eventTime?: Moment;
  leagueName?: string;
  homeName?: string;
  awayName?: string;
  homeIconUrl?: string;
  awayIconUrl?: string;
  homeScore?: Count;
  awayScore?: Count;
  htHomeScore?: Count;
  htAwayScore?: Count;
  soccerInfo?: SoccerInfo | null;
  sessionScores?: SessionScore[] | null;
  /** How many tips there are on it. */
  schemeInfoCount?: number;
}

export interface MatchEventLeague {
  leagueId: Id;
  leagueName?: string;
  indexCode?: string;
}

export interface NewsItem {
  infoId: Id;
  title?: string;
  source?: string;
  sourceLogo?: string;
  publishTime?: Moment;
  readCount?: Count;
  instructionImg?: string[];
}

export type NewsKind = 'hot' | 'football' | 'basketball' | 'esports' | 'other';

export interface NewsArticle extends NewsItem {
  isHot?: boolean;
  infoType?: NewsKind | (string & {});
  /** HTML. */
  infoDetail?: string;
}

/** A match that an anchor streams. */
export interface AnchorLiveRecord {
  anchorId?: Id;
  anchorNickname?: string;
  avatarUrl?: string;
  leagueName?: string;
  homeName?: string;
  homeTeamLogo?: string;
  awayName?: string;
  awayTeamLogo?: string;
  liveInfo?: { home_score?: Count; away_score?: Count; period?: string };
  /** "0" is on air, "1" soon will be. */
  showStatus?: string;
  liveStartTime?: Moment;
  roomId?: Id;
  apiId?: Id;
  eventId?: Id;
  sportTypeId?: Id;
  eventStatus?: string;
}

/** An anchor's room on the live-streaming site. */
export interface AnchorRoomRecord {
  anchorId: Id;
  anchorNickname?: string;
  avatarUrl?: string;
  /** "0" is on air. */
  showStatus?: string;
  isFocusAnchor?: boolean;
  roomName?: string;
}

export interface AnchorProfileRecord {
  avatarUrl?: string;
  coverImage?: string;
  levelImage?: string;
  focusCount?: Count;
  nickname?: string;
  popularityCount?: Count;
  /** The member follows the anchor. */
  userIsFans?: boolean;
  /** The anchor's motto. */
  sign?: string;
}

/** What an anchor has posted. */
export interface AnchorDynamicRecord {
  id: Id;
  anchorId?: Id;
  nickname?: string;
  avatarUrl?: string;
  popularityCount?: Count;
  /** "YYYY-MM-DD HH:mm:ss". */
  pushTime?: string;
  dynamicContent?: string;
  dynamicCover?: string;
  /** Paths with commas between them. */
  dynamicUrls?: string;
  /** "1": the member likes it. */
  likeStatus?: string;
  likeTotal?: Count;
}

/** The session on the live-streaming site. */
export interface LiveSession {
  /** An address with "{0}" where the domain goes. */
  url?: string;
  domain?: string;
  token?: string;
}

export interface LiveMenuItem {
  id: Id;
  menuName?: string;
}

/** A banner of the host's site. */
export interface Banner {
  cover?: string;
  name?: string;
}

/** Banners for the tips home, the news and the anchors. */
export interface BannerLists {
  plazaDisclose?: Banner[];
  plazaInfo?: Banner[];
  plazaAnchorman?: Banner[];
}
