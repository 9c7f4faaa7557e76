/** [id, name, letter under which the league filter lists it, clubs] */
export type League = [id: number, name: string, letter: string, clubs: string[]];

/** Invented leagues and clubs, by the sport's id. */
export const sports: { id: number; name: string; leagues: League[] }[] = [
  {
    id: 1,
    name: '足球',
    leagues: [
      [101, '沿海联赛', 'Y', ['青岚竞技', '海鸥联', '铁桥城', '北砂流浪者', '潮汐镇', '灯塔联合']],
      [102, '北境超级联赛', 'B', ['霜原', '雪松城', '寒江', '白桦林', '冰湾竞技', '北极星']],
      [103, '群岛杯', 'Q', ['椰风', '珊瑚城', '风帆', '火山口联队', '月牙湾', '礁石']],
      [104, '河谷甲级联赛', 'H', ['金穗队', '水车镇', '石桥', '云溪', '稻香', '渡口联']],
      [105, '大陆冠军联赛', 'D', ['铁桥城', '霜原', '珊瑚城', '青岚竞技', '寒江', '椰风']],
      [106, '青年邀请赛', '青', ['青岚青年', '海鸥青年', '霜原青年', '椰风青年']],
      [107, 'a组热身赛', 'a', ['灯塔联合', '白桦林', '风帆', '石桥']],
    ],
  },
  {
    id: 2,
    name: '篮球',
    leagues: [
      [201, '秋季杯篮球赛', 'Q', ['金穗队', '云溪', '黑岩', '山猫', '巨木', '雷霆谷']],
      [202, '都会篮球联盟', 'D', ['摩天城', '地铁队', '霓虹', '天桥', '黑岩', '山猫']],
      [203, '三人公开赛', '3', ['街角', '屋顶', '后院', '码头']],
    ],
  },
  {
    id: 3,
    name: '网球',
    leagues: [
      [301, '湖畔公开赛', 'H', ['林一帆', '周晚晴', '顾北辰', '沈星遥', '陆听澜', '许知夏']],
      [302, '红土大师赛', 'H', ['顾北辰', '江雪', '程远', '沈星遥']],
    ],
  },
  {
    id: 4,
    name: '排球',
    leagues: [[401, '海滩排球巡回赛', 'H', ['浪花', '沙堡', '贝壳', '海风', '椰影', '晴空']]],
  },
  {
    id: 5,
    name: '电竞',
    leagues: [
      [501, '五人竞技冬季赛', 'W', ['赤羽战队', '霜牙', '零点小队', '黑岩', '量子', '像素']],
      [502, '城市射击公开赛', 'C', ['零点小队', '准星', '赤羽战队', '暗哨']],
    ],
  },
];

/** Whose matches the schedule shows; the second has three sports only. */
export const matchProviders = [
  { apiId: 31, apiName: '沧浪体育', sports: [1, 2, 3, 4, 5] },
  { apiId: 32, apiName: '极光体育', sports: [1, 2, 5] },
];

const CRESTS = [
  'qinglan',
  'haiou',
  'tieqiao',
  'beisha',
  'jinsui',
  'yunxi',
  'chiyu',
  'shuangya',
  'lingdian',
  'heiyan',
];

/** There are ten crests for all clubs: each keeps the one that it has. */
export const crestOf = (club: string): string =>
  CRESTS[[...club].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % CRESTS.length] ?? 'qinglan';
