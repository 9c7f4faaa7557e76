import type { Area } from '../Area';
import { builder } from '../builder';

export const gesture: Area<'gesture'> = {
  cleanGesture: 'Clear gesture password',
  drawGesture: 'Please draw the unlock pattern',
  forgetGesture: 'Forgot your gesture password?',
  password: 'login password',
  passwordPlaceholder: 'Enter your login password',
  verifyPassword: 'Verify your login password',
  passwordTips:
    'Please enter the login password for verification, you can only reset the gesture password with the account that set the gesture password',
  nextStep: 'Next',
  forgetPassword: 'Forgot password?',
  toastPasswordRequired: 'Please enter your login password',
  toastReLogin: 'You have run out of attempts, please login again',
  toastCustomerError: 'Network abnormality or customer service link is not configured',
  setGesture: 'Please swipe to draw a new gesture',
  setGestureTitle: 'Set gesture password',
  confirmGesture: 'Confirm gesture password',
  toastPointsRequired: 'Please select at least four points',
  toastSetSuccess: 'Password Set Successful',
  toastPasswordNoMatch: 'Confirm password does not match the new password,please set again',
  toastLaterTry: 'Gesture password is wrong, please try again after 30 seconds',
  onlineService: 'Serve',
  restGestureTimes: builder`Gesture error, you can try ${0} times`,
  restLoginTimes: builder`login password incorrect, can retry${0}time`,
};
