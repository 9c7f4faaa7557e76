/**
 * Holds the Japanese wording for failures, grouped under the number of the error beside a few
 * general texts. The groups differ in shape, so a caller must know which keys a number has. The
 * packs test expects this area among the texts a language starts with, next to lineDetection.
 */
const noService =
  '申し訳ありませんが、カスタマーサービスへのリンクが設定されていませんので、暫くしてから再度お試しください';

/**
 * 605 and 606 have no errorToast, so reading it there gives undefined, and a number without a
 * group gives no object at all. blockingAccess also spells out 605 in its text, which a changed
 * key would not reach.
 */
export const error = {
  onlineService: 'オンラインサービス',
  returnIndex: 'ホームページに戻る',
  errorToast:
    '大変申し訳ありませんが、ローディングはタイムアウトとなりました。前のページに戻るか、再読み込みをして再度お試しください',
  303: { errorToast: 'ネットワーク検出の異常、アプリケーションを再起動してください' },
  400: { errorToast: 'リクエストパラメーターのエラー' },
  404: {
    errorToast: 'ご依頼のアドレスは存在しません',
    pageDoesNotExist: '大変申し訳ありませんが、ページは存在しません',
    contactCustomerService: 'ホームページに戻り再度お試しください',
  },
  500: { errorToast: 'サービスエラー' },
  502: { errorToast: 'ネットワーク異常です。ネットワークを変更するか、ページを更新して再度お試しください。' },
  603: { errorToast: 'ネットワーク異常です。ネットワークを変更するか、ページを更新して再度お試しください。' },
  605: {
    blockingAccess: 'お客様のいらっしゃる地域ではアクセスが禁止されています605',
    unableService:
      'お客様のいらっしゃる地域は当社のサービス範囲外であるため、サービスを提供することができません！',
    ipAddress: 'IPアドレス',
  },
  606: {
    kickedOut: 'お客様は強制退出させられました…',
    forcedPlayContactService:
      'お客様のアカウントは別の場所でログインされているか、長期間操作されていなかったため、強制退出させられた可能性があります。問題がありましたら、カスタマーサービスまでお問い合わせください。',
    onlineService: 'オンラインサービス',
    notSetService: noService,
  },
  607: {
    errorToast: '重複送信',
    suspendAccess: 'ウェブサイトはメンテナンス中です、暫くアクセスできません',
    systemUpgradeCustomerService:
      '申し訳ありません！このシステムはプログラムのアップグレードを行っており、暫くアクセスできません。問題がありましたら、カスタマーサービスまでお問い合わせください。',
    notSetService: noService,
    onlineService: 'オンラインサービス',
  },
  801: {
    errorToast: '接続がタイムアウトしました',
    title: '大変申し訳ありませんが、ダウンロードがタイムアウトとなりました',
    content: 'リトライをクリックしてください',
    btnTxt: 'リトライ',
  },
};
