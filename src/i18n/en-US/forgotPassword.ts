import type { Area } from '../Area';
import { builder } from '../builder';

export const forgotPassword: Area<'forgotPassword'> = {
  forgotPassword: 'Forgot password',
  pleaseYourAccountNumber: 'Please enter your account',
  account: 'Account',
  nextStep: 'Next',
  contactCustomerService: 'Serve',
  setLoginPassword: 'Set Login Password',
  NewPassword: 'New PWD',
  confirmPassword: 'Confirm PWD',
  pleaseEnterNewPassword: 'Please enter 6-20 letters',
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
