/** [name, known for, what they say of themselves, hot] */
export const experts: [name: string, tag: string, introduction: string, hotStatus: number][] = [
  ['老渔夫', '亚盘名家', '三十年看球，只讲盘口里的门道。', 1],
  ['数据猫', '数据流', '用模型说话，不凭感觉下结论。', 1],
  ['山间小路', '稳健', '宁可少推，也要推得准。', 0],
  ['深夜守门员教练', '门将专家', '从最后一道防线看比赛。', 2],
  ['三分线外', '篮球', '专注篮球大小分。', 0],
  ['风向标', '', '', 0],
  ['北岸球评', '北境联赛', '每周跟队采访，带来第一手消息。', 1],
  ['冷门猎手', '冷门', '赔率越高，眼睛越亮。', 0],
  ['晴天看球', '周末', '周末两场，认真分析。', 0],
  ['像素队长', '电竞', '前职业选手，专看五人竞技。', 0],
  ['红土老将', '网球', '打了二十年网球，现在写网球。', 0],
  ['半场笔记', '滚球', '半场一到，笔记就到。', 0],
];

/**
 * Handicap, over/under, win-draw-loss, and half-time with full-time result.
 */
export const bettingTypes = ['让球', '大小', '胜平负', '半全场'];

/**
 * None of these names a club or a league, so a title can stand beside different matches. Keep it
 * so when adding one: a name would tie it to a single match.
 */
export const schemeTitles = [
  '主场火力全开，客队防线难挡',
  '赛程密集体能见底，小比分更合理',
  '两队交锋记录一边倒，继续看好',
  '伤病名单更新后，盘口反而给了机会',
  '客队连胜势头不减，受让方向稳妥',
  '首发中场回归，节奏会比想象中快',
];

/**
 * Replies that name neither a club nor an expert, so they don't depend on the tip they are put
 * under.
 */
export const comments = [
  '分析得很到位，跟一单试试。',
  '这场我看法相反，客队状态更好。',
  '昨天那场也中了，厉害！',
  '请问首发名单出来了吗？',
  '谢谢分享，学到不少。',
  '盘口一直在变，再等等。',
  '半场再看一眼。',
];

/**
 * Display names only; no id or account goes with them here.
 */
export const fans = ['林间风', '阿泽', '小满', '南山客', '七号球衣', '夜行者', '橙子汽水', '老周'];

/** The description of a tip, with a picture from the site's own files. */
export const schemeText = (home: string, guest: string, cover: string): string =>
  `<p><strong>基本面</strong></p><p>${home}近五场主场不败，进攻端效率稳定；${guest}客场起伏较大，防线轮换仍在磨合。</p>
  <p><img src="${cover}" alt=""></p>
  <p><strong>方案思路</strong></p><p>综合近期状态、交锋记录与盘口走势，看好${home}掌握主动。请量力而行，理性参考。</p>`;
