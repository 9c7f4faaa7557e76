import type { Area } from '../Area';
import { builder } from '../builder';

export const customerService: Area<'customerService'> = {
  deviceInformation: 'डिवाइस की जानकारी',
  customer: 'ग्राहक सेवा',
  screenCapture: 'स्क्रीनशॉट लें',
  errorInfo: 'अनुमतियाँ नहीं पढ़ें और लिखें। कृपया इसे [सेटिंग्स]--(App Permission ]- [Turn on]',
  notSetService: 'क्षमा करें, ग्राहक सेवा का लिंक सेट नहीं है, कृपया बाद में कोशिश करें',
  account: builder`सदस्यता खाता नंबर:  ${0}`,
  loginIP: builder`लॉग इन IP：${0} ${1}`,
  phoneModel: builder`फोन Model：${0}`,
  phoneSystemVersion: builder`फोन सिस्टम Version：${0}`,
  appVersion: builder`APP Version：V${0}${1}`,
  currentTime: builder`वर्तमान मिती：${0}`,
  ipAddress: 'आईपी \u200b\u200bपता',
  deviceModel: 'डिवाइस नंबर',
};
