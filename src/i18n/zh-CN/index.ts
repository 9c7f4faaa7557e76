/*
 * Puts the error and line detection texts under local, beside two empty groups and a few default
 * words.
 */
import { error } from './error';
import { lineDetection } from './lineDetection';

export const zhCN = {
  local: { error, lineDetection },
  container: {},
  info: {},
  default: { home: '首页', message: { success: '操作成功', error: '操作失败' } },
};
