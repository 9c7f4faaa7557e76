/** Every language that the app may be offered in, as the site's server names it, by its own name. */
export const languages: [value: string, label: string][] = [
  ['zh_CN', '简体中文'],
  ['en_US', 'English'],
  ['zh_TW', '繁體中文'],
  ['ja_JP', '日本語'],
  ['ko_KR', '한국어'],
  ['hi_IN', 'हिन्दी'],
  ['in_ID', 'Bahasa Indonesia'],
  ['vi_VN', 'Tiếng Việt'],
  ['th_TH', 'ไทย'],
  ['pt_BR', 'Português'],
  ['es_CO', 'Español (Colombia)'],
  ['es_MX', 'Español (México)'],
];
