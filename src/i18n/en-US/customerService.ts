import type { Area } from '../Area';
import { builder } from '../builder';

export const customerService: Area<'customerService'> = {
  deviceInformation: 'Device Information',
  customer: 'Serve',
  screenCapture: 'One-click screenshot',
  errorInfo: 'No read and write permissions. Please enable it in [Settings]-[App Permissions]-[XX Apps]',
  notSetService: 'Customer service link is not set, please try again later',
  account: builder`member account ${0}`,
  loginIP: builder`Login IP：${0} ${1}`,
  phoneModel: builder`phone model: ${0}`,
  phoneSystemVersion: builder`phone system version: ${0}`,
  appVersion: builder`APP version：V${0}${1}`,
  currentTime: builder`Current time: ${0}`,
  ipAddress: 'IP Address',
  deviceModel: 'Device No',
};
