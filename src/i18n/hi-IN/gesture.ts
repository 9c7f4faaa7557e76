import type { Area } from '../Area';
import { builder } from '../builder';

export const gesture: Area<'gesture'> = {
  cleanGesture: 'गेस्चर पासवर्ड हटाएँ',
  drawGesture: 'अनलॉक करने के लिए पैटर्न बनाएँ',
  forgetGesture: 'गेस्चर पासवर्ड भूल गए?',
  password: 'लॉगिन पासवर्ड',
  passwordPlaceholder: 'कृपया लॉगिन पासवर्ड दर्ज करें',
  verifyPassword: 'लॉगिन पासवर्ड वेरिफाई करें',
  passwordTips:
    'वेरिफिकेशन के लिए लॉगिन पासवर्ड दर्ज करें। गेस्चर पासवर्ड सिर्फ उसी खाते से रीसेट हो सकता है जिससे वह सेट किया गया था',
  nextStep: 'आगे बढ़ें',
  forgetPassword: 'पासवर्ड भूल गए?',
  toastPasswordRequired: 'कृपया लॉगिन पासवर्ड दर्ज करें',
  toastReLogin: 'आपकी कोशिशें खत्म हो गई हैं, कृपया दोबारा लॉग इन करें',
  toastCustomerError: 'नेटवर्क में समस्या है या ग्राहक सेवा का लिंक सेट नहीं है',
  setGesture: 'कृपया नया गेस्चर पैटर्न बनाएँ',
  setGestureTitle: 'गेस्चर पासवर्ड सेट करें',
  confirmGesture: 'कृपया गेस्चर पासवर्ड की पुष्टि करें',
  toastPointsRequired: 'कम से कम चार अंक चुनें',
  toastSetSuccess: 'पासवर्ड सेट हो गया',
  toastPasswordNoMatch: 'दोनों पैटर्न अलग हैं, कृपया दोबारा सेट करें',
  toastLaterTry: 'गेस्चर पासवर्ड त्रुटि, कृपया 30 सेकंड प्रतीक्षा करें और पुन:  प्रयास करें',
  onlineService: 'ऑनलाइन ग्राहक सेवा',
  restGestureTimes: builder`इशारे की त्रुटि, आप ${0}बार प्रवेश कर सकते हैं`,
  restLoginTimes: builder`गलत लॉगिन पासवर्ड,${0}बार फिर से कोशिश करें`,
};
