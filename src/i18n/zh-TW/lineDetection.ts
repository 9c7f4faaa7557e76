/*
 * Holds the Traditional Chinese texts for checking a connection line: buttons, progress notices
 * and four kinds of failure. Each liveVoice call gets a single wording here.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * faultReport gets the template with the IP in slot 0 and the version in slot 1, and as second
 * argument a short text saying that fetching failed.
 */
export const lineDetection = {
  experience: '立即體驗',
  retry: '點擊重試',
  checkDetail: '查看詳情',
  close: '關閉',
  checking: liveVoice('正在為您獲取線路，請稍候...'),
  checkingSuccess: liveVoice('線路檢測成功，正在進入中...'),
  entering: liveVoice('正在進入中...'),
  skip: builder`${0}後跳過`,
  error: {
    network: { title: '網絡連接失敗', message: '網路連接失敗，請確認您的網路連接正常後再次嘗試！' },
    line: { title: '線路獲取失敗', message: '無法取得線路，請確認您的網路連接正常後再次嘗試！' },
    host: {
      title: '服務器連接失敗',
      message: faultReport(
        builder`出現未知錯誤，請聯繫在線客服並提供以下信息:\n當前ip:${0}\n版本號:v${1}`,
        '獲取失敗',
      ),
    },
    checkDo: { title: '線路檢測失敗', message: '線路檢測失敗，請確認您的網路連接正常後再次嘗試！' },
  },
};
