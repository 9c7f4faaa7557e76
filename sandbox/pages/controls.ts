import type { SwitchRecord } from '../../src/api/types.ts';
import { currencies } from '../content/currencies.ts';
import { languages } from '../content/languages.ts';
import type { Settings } from '../state/Settings.ts';
import type { SiteState } from '../state/SiteState.ts';

type Choices = [value: string, label: string][];

interface Control {
  name: string;
  label: string;
  choices: Choices;
  read(state: SiteState): string;
  write(state: SiteState, value: string): void;
}

const ON_OFF: Choices = [
  ['true', '开'],
  ['false', '关'],
];

/** A setting that is a text, or on and off. */
function setting<Name extends keyof Settings>(name: Name, label: string, choices: Choices = ON_OFF): Control {
  return {
    name,
    label,
    choices,
    read: ({ settings }) => String(settings[name]),
    write: ({ settings }, value) => {
      settings[name] = (choices === ON_OFF ? value === 'true' : value) as Settings[Name];
    },
  };
}

/** One of the switches that the app asks for at its start. */
function feature(name: keyof SwitchRecord, label: string): Control {
  return {
    name,
    label,
    choices: ON_OFF,
    read: ({ switches }) => String((switches[name] as { open?: number } | undefined)?.open === 1),
    write: (state, value) => {
      state.switches = { ...state.switches, [name]: { open: Number(value === 'true') } };
    },
  };
}

/** What the phone's shell would say. A phone keeps the language of its first start: a private window is a new one. */
const language: Control = {
  name: 'lang',
  label: '新设备的语言 / New phones',
  choices: [
    ...languages.map(([value, name]): [string, string] => [value.replace('_', '-'), name]),
    ['', '—'],
  ],
  read: ({ siteConfig }) => siteConfig.lang ?? '',
  write: ({ siteConfig }, value) => {
    siteConfig.lang = value;
  },
};

/** While they are off, what happens to a member reaches the app only when it asks. */
const pushes: Control = {
  name: 'pushes',
  label: '推送',
  choices: ON_OFF,
  read: (state) => String(!state.pushes.isShut),
  write: (state, value) => {
    if (value === 'true') state.pushes.isShut = false;
    else state.pushes.shut();
  },
};

const PUZZLES: Choices = [
  ['none', '无'],
  ['slider', '滑块拼图'],
  ['words', '文字点选'],
];

/** What a person may change on the page /sandbox. */
export const controls: Control[] = [
  language,
  setting(
    'currency',
    '站点货币',
    Object.entries(currencies).map(([code, { name }]) => [code, `${code} ${name[0]}`]),
  ),
  setting('loginPuzzle', '登录验证', PUZZLES),
  setting('registerPuzzle', '注册验证', PUZZLES),
  setting('registerForm', '注册表单', [
    ['short', '简短'],
    ['long', '完整（含图形验证码）'],
  ]),
  setting('textMessages', '短信验证码'),
  setting('socialSignIn', '第三方登录'),
  setting('securityCode', '改安全密码须图形验证码'),
  setting('singlePayoutAccount', '只可绑定一个提款账户'),
  setting('bankBranch', '银行卡须填开户行'),
  setting('cardBeforeDeposit', '存款前须绑定银行卡'),
  setting('hiddenAccounts', '收款账户保密（联系客服获取）'),
  setting('newAccounts', '更换收款账户'),
  setting('fastInApp', '极速充值在 App 内打开'),
  setting('category', '站点类型', [
    ['casino', '综合（Velqa币）'],
    ['sport', '体育（Drusk币）'],
  ]),
  setting('redPacket', '红包活动', [
    ['redbag01', '样式一'],
    ['redbag02', '样式二'],
    ['none', '无'],
  ]),
  setting('newVersion', '手机新版本', [
    ['none', '无'],
    ['may', '可选更新'],
    ['must', '强制更新'],
  ]),
  pushes,
  setting('greetings', '启动广告与首页弹窗'),
  feature('guestModeSwitch', '游客登录'),
  feature('signSwitch', '每日签到'),
  feature('vipFunctionSwitch', 'VIP'),
  feature('taskSwitch', '任务中心'),
  feature('infoHallSwitch', '广场'),
  feature('appStartSoundSwitch', '启动音效'),
  feature('siteApiRelationSwitch', '新版大厅接口'),
];
