/*
 * Holds the Japanese wording for customer service and the device details shown with it, most of
 * them builders that append a value to a label.
 */
import { builder } from '../builder';

/**
 * appVersion joins its two values without a gap: 1.2 and .3 give V1.2.3.
 */
export const customerService = {
  deviceInformation: 'デバイス情報',
  customer: 'ライブチャット',
  screenCapture: 'スクリーンショット',
  errorInfo:
    '読み書きの権限がありません。[設定]-[アプリケーション権限]-[XXアプリケーション]で許可してください',
  notSetService:
    '申し訳ありませんが、カスタマーサービスへのリンクが設定されていません。暫くしてから再度お試しください',
  account: builder`会員アカウント：${0}`,
  loginIP: builder`ログインIP：${0} ${1}`,
  phoneModel: builder`スマホの種類：${0}`,
  phoneSystemVersion: builder`スマホのシステムバージョン：${0}`,
  appVersion: builder`APPバージョン：V${0}${1}`,
  currentTime: builder`現在の時間：${0}`,
  ipAddress: 'IPアドレス',
  deviceModel: 'デバイス番号',
};
