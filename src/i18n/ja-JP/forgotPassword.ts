/*
 * Holds the Japanese wording for resetting a forgotten login password, from the account name
 * through the verification code to the new password.
 */
import { builder } from '../builder';

/**
 * NewPassword begins with a capital, and lookups are case-sensitive. The 6 to 20 characters in
 * pleaseEnterNewPassword are only a hint, so keep them in step with the check on the input.
 */
export const forgotPassword = {
  forgotPassword: 'パスワードを忘れた',
  pleaseYourAccountNumber: 'アカウントを入力してください',
  account: 'アカウント',
  nextStep: '次へ',
  contactCustomerService: 'カスタマーサービスに連絡',
  setLoginPassword: 'ログインパスワードを設定',
  NewPassword: '新しいパスワード',
  confirmPassword: 'パスワード確認',
  pleaseEnterNewPassword: '英字、数字、記号6～20文字',
  pleaseEnterPasswordAgain: 'パスワードを再度入力してください',
  modify: '変更',
  enterVerificationCode: '認証コードを入力',
  pleaseEnterVerificationCode: '認証コードを入力してください',
  verificationCode: '認証コード',
  verificationCodeBeenSentPhone: builder`${0}の携帯に認証コードのメッセージを送信しました`,
  toResend: '再送信',
  operationFailure: '操作に失敗しました',
  cancel: 'キャンセル',
  determine: '確定',
  operationSuccessful: '操作に成功しました',
  notSetService:
    '申し訳ありませんが、カスタマーサービスへのリンクが設定されていません。暫くしてから再度お試しください',
  customerLinkError: 'ネットワーク異常、またはカスタマーサービスへのリンクが設定されていません',
};
