/*
 * Holds the Simplified Chinese texts for customer service, with templates for account, login and
 * device details.
 */
import { builder } from '../builder';

/**
 * In appVersion slot 1 follows slot 0 directly, so the template itself puts no space between them.
 */
export const customerService = {
  deviceInformation: '设备信息',
  customer: '客服',
  screenCapture: '一键截屏',
  errorInfo: '没有读写权限。请在[设置]-[应用权限]-[XX应用]开启',
  notSetService: '很抱歉，未设置客服链接，请稍后再试',
  account: builder`会员帐号：${0}`,
  loginIP: builder`登陆IP：${0} ${1}`,
  phoneModel: builder`手机型号：${0}`,
  phoneSystemVersion: builder`手机系统版本：${0}`,
  appVersion: builder`APP版本：V${0}${1}`,
  currentTime: builder`当前时间：${0}`,
  ipAddress: 'IP地址',
  deviceModel: '设备号',
};
