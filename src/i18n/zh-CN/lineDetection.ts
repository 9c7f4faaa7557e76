/*
 * Holds the Simplified Chinese texts for checking a connection line: buttons, progress notices and
 * four kinds of failure. Each liveVoice call gets two wordings here, the plain one first.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * The v before slot 1 of the host message is part of the template. guestEnter breaks off before
 * the words in formalAccount, so the two read as one sentence.
 */
export const lineDetection = {
  experience: '立即体验',
  retry: '点击重试',
  checkDetail: '查看详情',
  close: '关闭',
  checking: liveVoice('正在为您获取线路，请稍候...', '小姐姐正在赶来的路上...'),
  checkingSuccess: liveVoice('线路检测成功，正在进入中...', '小姐姐快到啰...'),
  checkedLoading: '线路检测成功，正在载入中...',
  loading: '正在载入中...',
  entering: liveVoice('正在进入中...', '小姐姐入场中...'),
  skip: builder`${0}后跳过`,
  error: {
    network: { title: '网络连接失败', message: '网络连接失败，请确认您的网络连接正常后再次尝试！' },
    line: { title: '线路获取失败', message: '线路获取失败，请确认您的网络连接正常后再次尝试！' },
    host: {
      title: '服务器连接失败',
      message: faultReport(
        builder`出现未知错误，请联系在线客服并提供以下信息:\n当前ip:${0}\n版本号:v${1}`,
        '获取失败',
      ),
    },
    checkDo: { title: '线路检测失败', message: '线路检测失败，请确认您的网络连接正常后再次尝试！' },
  },
  guestEnter: '您现在为游客模式，建议您升级为',
  formalAccount: '正式账号',
};
