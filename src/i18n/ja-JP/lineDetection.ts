/*
 * Holds the Japanese wording for finding a working line at start-up: progress, skipping and four
 * kinds of failure, each with a title and a message.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * Only the host message takes values, the address as ${0} and the version as ${1}. skip has no
 * unit of its own, so 5秒 gives 5秒後にスキップ.
 */
export const lineDetection = {
  experience: '今すぐ体験',
  retry: 'リトライをクリック',
  checkDetail: '詳細をチェックします',
  close: 'オフ',
  checking: liveVoice('現在ラインを取得中です、少々お待ちください…'),
  checkingSuccess: liveVoice('ライン検査に成功、現在エンター中…'),
  entering: liveVoice('現在エンター中…'),
  skip: builder`${0}後にスキップ`,
  error: {
    network: {
      title: 'インターネットの接続に失敗しました',
      message: 'インターネットに接続できませんでした。接続を確認して再度お試しください！',
    },
    line: {
      title: 'ラインの取得に失敗しました',
      message: 'ラインを取得できませんでした。接続を確認して再度お試しください！',
    },
    host: {
      title: 'サーバーへの接続に失敗しました',
      message: faultReport(
        builder`不明なエラーが発生しました、オンラインカスタマーサービスまでご連絡いただき、下記情報をご提供ください:\n現在のip:${0}\n版番号:v${1}`,
        '取得失敗',
      ),
    },
    checkDo: {
      title: '接続テストに失敗しました',
      message: '接続テストに失敗しました。接続を確認して再度お試しください！',
    },
  },
};
