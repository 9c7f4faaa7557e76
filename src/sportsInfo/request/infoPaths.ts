/**
 * The package's server paths. Those that begin with "/api" lie on the live-streaming site, all others on the
 * current server line.
 */
export const infoPaths = {
  live: {
    getDomain: '/live-api/liveUser/login',
    homeRoomList: '/api/room/home/room',
    navList: '/api/setting/home/nav',
    loginToken: '/api/user/app/passport/loginToken',
    contextInfo: '/api/user/context/contextInfo',
  },
  anchor: {
    anchorLiveList: '/info-api/anchorLive/list',
    anchorInfo: '/api/user/anchor/dynamic/anchorInfo',
    anchorDynamicList: '/api/user/anchor/dynamic/list',
    unLikeDynamic: '/api/user/anchor/dynamic/unLike',
    likeDynamic: '/api/user/anchor/dynamic/like',
    focus: '/api/user/room/focus',
    cancelFocus: '/api/user/room/cancelFocus',
    mostLike: '/api/user/anchor/dynamic/topLikesDynamic',
  },
  /** Experts and their tips, which the server calls schemes. */
  forehead: {
    professor: '/info-api/professor/list',
    programList: '/info-api/schemeInfo/list',
    myAttention: '/info-api/myAttention/schemeInfo/list',
    sportsSelect: '/info-api/schemeInfo/matchList',
    professorDetails: '/info-api/professor/info',
    professorProgramList: '/info-api/schemeInfo/professorSports',
    commentList: '/info-api/comment/list',
    comment: '/info-api/comment/publish',
    liked: '/info-api/comment/like',
    programLike: '/info-api/schemeInfo/like',
    attention: '/info-api/professor/attention',
    readSchemeInfo: '/info-api/schemeInfo/read',
    report: '/info-api/comment/report',
  },
  information: {
    list: '/info-api/informationNews/list',
    detail: '/info-api/informationNews/detail',
    read: '/info-api/informationNews/read',
  },
  schedule: {
    sportType: '/info-api/matchEventSportType/list',
    match: '/info-api/matchEvent/list',
    detail: '/info-api/matchEvent/detail',
    league: '/info-api/matchEventLeague/list',
    herald: '/info-api/matchEvent/herald',
    video: '/info-api/matchEvent/getStreaming',
    attention: '/info-api/matchEvent/attention',
    myAttention: '/info-api/myAttention/list',
  },
  user: {
    loginSave: '/info-api/passport/login',
    logout: '/info-api/passport/logout',
    getUserInfo: '/info-api/player/getUserInfo',
    registerSave: '/info-api/player/register',
  },
  chat: {
    list: '/info-api/chat/room/info',
    message: '/info-api/chat/room/message/send',
    showOrder: '/info-api/chat/room/message/showOrder',
    disconnect: '/info-api/chat/room/disConnect',
  },
  site: {
    config: '/info-api/initConfig',
    carousel: '/info-api/cttCarousel/list',
    floatPic: '/info-api/cttFloatPic/list',
  },
  errors: {
    _606: '/info-api/errors/606',
  },
} as const;
