import type { Area } from '../Area';
import { builder } from '../builder';

export const forgotPassword: Area<'forgotPassword'> = {
  forgotPassword: 'Forgot password',
  pleaseYourAccountNumber: 'Please enter your username',
  account: 'Account',
  nextStep: 'Next',
  contactCustomerService: 'Serve',
  setLoginPassword: 'Set Login Password',
  NewPassword: 'New PWD',
  confirmPassword: 'Confirm PWD',
  pleaseEnterNewPassword: '6-20 letters, digits or symbols',
  pleaseEnterPasswordAgain: 'Please enter it again',
  modify: 'Modify',
  enterVerificationCode: 'Enter Code',
  pleaseEnterVerificationCode: 'Please enter the code',
  verificationCode: 'Code',
  verificationCodeBeenSentPhone: builder`SMS verification code sent to ${0} `,
  toResend: 'Resend',
  operationFailure: 'Operation failed',
  cancel: 'Cancel',
  determine: 'OK',
  operationSuccessful: 'Operation successful',
  notSetService: 'Customer service link is not set, please try again later',
  customerLinkError: 'Network abnormality or customer service link is not configured',
};
