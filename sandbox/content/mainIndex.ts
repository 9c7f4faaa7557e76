import type { MainIndexData } from '../../src/api/types.ts';

export function mainIndex(locale = 'zh_CN'): MainIndexData {
  return {
    language: locale,
    languageCurrent: locale,
    languages: [
      { value: 'zh_CN', label: '简体中文', icon: '/fserver/files/language/zh_CN.webp' },
      { value: 'en_US', label: 'English', icon: '/fserver/files/language/en_US.webp' },
    ],
    currencySign: '¥',
    currencyUnit: '元',
    currencyCode: 'CNY',
    areaCodes: [{ phoneAreaCode: '+86', name: '中国大陆', code: 'CN' }],
    iconUrl: '/fserver/files/site/icon.webp',
    logoUrl: '/fserver/files/site/logo.webp',
    logoLoginUrl: '/fserver/files/site/logo.webp',
    timezone: 'GMT+08:00',
    mobileCustomSwitch: false,
    customBalanceEnable: false,
    isVipCustom: false,
    phoneDialog: [],
  };
}
