/*
 * Holds the Traditional Chinese texts for customer service, with templates for account, login and
 * device details.
 */
import { builder } from '../builder';

/**
 * loginIP has a space between its two slots, appVersion has none.
 */
export const customerService = {
  deviceInformation: '設備信息',
  customer: '客服',
  screenCapture: '一鍵截圖',
  errorInfo: '沒有讀寫權限。請在[設置]-[應用權限]-[XX應用]開啟',
  notSetService: '很抱歉，未設定客服連結，請稍後再試',
  account: builder`會員帳號：${0}`,
  loginIP: builder`登入IP：${0} ${1}`,
  phoneModel: builder`手機型號：${0}`,
  phoneSystemVersion: builder`手機系統版本：${0}`,
  appVersion: builder`APP版本：V${0}${1}`,
  currentTime: builder`當前時間：${0}`,
  ipAddress: 'IP地址',
  deviceModel: '設備號',
};
