import type { Area } from '../Area';

export const tourist: Area<'tourist'> = {
  depositMsg: 'You have not set a security password yet. Please set one first.',
  withdrawMsg:
    'Sorry, you can not withdraw with guest account. For your account security, please upgrade to an official account.',
  account: 'Account Upgrade',
  setting: 'Set Now',
  updateLoginPwd:
    'Sorry, you can not change login PWD with guest account. For your account security, please upgrade to an official account.',
  cancel: 'Cancel',
  updateSecurityPassword:
    'Sorry, you can not change security PWD with guest account. For your account security, please upgrade to an official account.',
  title: 'Reminder',
  warningTitle: 'Risk Reminder',
  successfulTitle: 'Account has been upgraded!',
  riskContent:
    "\tHello! Guest mode is for new players who want to try out this site. If you use a guest account for deposits, withdrawals or any other money transfers, or if you forget its login details, the funds in it can't be recovered. To keep your money safe, we suggest that you do one of the following two things:",
  riskSubTitle: '\tClick "Account Upgrade" below to upgrade to an official account',
  riskSubTitle0:
    '\tOr click "Copy Account" below to copy the guest account information and save it manually.',
  riskTitle: 'Copy account',
  risk: 'Honorable',
  guest: ' Guest',
  absent: 'Do not prompt again on the day',
  successful: 'Congratulations! Your account has been upgraded!',
  successfulSubTitle: 'You will enjoy the following rights:',
  successfulContent: '1. Free transfer is faster;',
  successfulContent0: '2. Withdraw your benefits anytime and anywhere;',
  successfulContent1: '3. Can participate in more promos.',
  close: 'Close',
  jumpThirdAppTitle: 'Download the APP now to experience great vision',
  startApp: 'Start APP Now',
  startH5: 'Enjoy H5 Now',
  onlineService: 'Live Chat',
  copySuccess: 'Copy successfully',
};
