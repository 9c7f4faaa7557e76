import type { Area } from '../Area';
import { builder } from '../builder';

export const forgotPassword: Area<'forgotPassword'> = {
  forgotPassword: 'पासवर्ड भूल गए',
  pleaseYourAccountNumber: 'कृपया यूजर नेम दर्ज करें',
  account: 'यूजर नेम',
  nextStep: 'आगे बढ़ें',
  contactCustomerService: 'ग्राहक सेवा से संपर्क करें',
  setLoginPassword: 'लॉगिन पासवर्ड सेट करें',
  NewPassword: 'नया पासवर्ड',
  confirmPassword: 'पासवर्ड की पुष्टि',
  pleaseEnterNewPassword: 'कृपया 6-20 अक्षर, अंक या अक्षर दर्ज करें',
  pleaseEnterPasswordAgain: 'कृपया पासवर्ड दोबारा दर्ज करें',
  modify: 'बदलें',
  enterVerificationCode: 'वेरिफिकेशन कोड दर्ज करें',
  pleaseEnterVerificationCode: 'कृपया वेरिफिकेशन कोड दर्ज करें',
  verificationCode: 'वेरिफिकेशन कोड',
  verificationCodeBeenSentPhone: builder`वेरिफिकेशन कोड ${0}  मोबाइल फोन पर भेजा गया है`,
  toResend: 'दोबारा भेजें',
  operationFailure: 'कार्रवाई असफल रही',
  cancel: 'रद्द करें',
  determine: 'ठीक है',
  operationSuccessful: 'कार्रवाई सफल रही',
  notSetService: 'क्षमा करें, ग्राहक सेवा का लिंक सेट नहीं है, कृपया बाद में कोशिश करें',
  customerLinkError: 'नेटवर्क में समस्या है या ग्राहक सेवा का लिंक सेट नहीं है',
};
