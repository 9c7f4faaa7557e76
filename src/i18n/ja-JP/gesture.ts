/*
 * Holds the Japanese wording for the unlock pattern: drawing, confirming and clearing it, and
 * falling back on the login password.
 */
import { builder } from '../builder';

/**
 * The minimum of 4 points and the wait of 30 seconds are fixed words, so a changed limit needs new
 * texts. The attempts left are passed in: 3 gives 残り3回.
 */
export const gesture = {
  cleanGesture: 'ピクチャパスワードを消去',
  drawGesture: 'ロック解除のパターンを描いてください',
  forgetGesture: 'ピクチャパスワードを忘れた場合',
  password: 'ログインパスワード',
  passwordPlaceholder: '登録パスワードを入力してください',
  verifyPassword: '認証ログインパスワード',
  passwordTips:
    '認証のためログインパスワードを入力してください。再設定できるのは、ピクチャパスワードを設定したアカウントのみです',
  nextStep: '次へ',
  forgetPassword: 'パスワードを忘れた場合',
  toastPasswordRequired: 'ログインパスワードを入力してください',
  toastReLogin: '試行回数の上限に達しました。再度ログインしてください',
  toastCustomerError: 'ネットワーク異常、またはカスタマーサービスへのリンクが設定されていません',
  setGesture: '新しいパターンを描いてください',
  setGestureTitle: 'ピクチャパスワードを設定する',
  confirmGesture: 'もう一度描いて確認してください',
  toastPointsRequired: '4つ以上の点を選択してください',
  toastSetSuccess: 'パスワードを設定しました',
  toastPasswordNoMatch: 'パスワードが一致しません。再度設定してください',
  toastLaterTry: 'ピクチャパスワードに誤りがあります。30秒待ってから再度お試しください',
  onlineService: 'オンラインサービス',
  restGestureTimes: builder`ピクチャに誤りがあります、試行回数残り${0}回`,
  restLoginTimes: builder`ログインパスワードに誤りがあります、試行回数残り${0}回`,
};
