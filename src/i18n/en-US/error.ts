import type { Area } from '../Area';

const network = 'The network is abnormal, please change the network or refresh the page and try again';
const noService = 'Customer service link is not set, please try again later';

export const error: Area<'error'> = {
  onlineService: 'Live Chat',
  returnIndex: 'Back to Home',
  errorToast: 'sorry!Loading timed out. Please back to previous page or refresh again.',
  303: { errorToast: network },
  400: { errorToast: 'Request parameter error' },
  404: {
    errorToast: 'Requested address does not exist',
    pageDoesNotExist: 'Sorry! The page you visit is disconnected.',
    contactCustomerService: 'Please back to the homepage and try again',
  },
  500: { errorToast: 'Service exceptions' },
  502: { errorToast: network },
  603: { errorToast: network },
  605: {
    blockingAccess: 'Access is forbidden in your area',
    unableService: 'Sorry!Service is not allowed in your area.Please try again later.',
    ipAddress: 'IP Address:',
  },
  606: {
    kickedOut: "You've been kicked out…",
    forcedPlayContactService:
      'Your account may be logged in at another location or the account has not been operated for a long time. You are forcibly kicked out. If you have any questions, please contact to our customer service.',
    onlineService: 'Live Chat',
    notSetService: noService,
  },
  607: {
    errorToast: 'Duplicate Submit',
    suspendAccess: 'Suspend access during website maintenance',
    systemUpgradeCustomerService:
      'Sorry! This system program is upgrading, access will be suspended, so stay tuned! If you have any questions, please contact our customer service.',
    notSetService: noService,
    onlineService: 'Live Chat',
  },
  801: {
    errorToast: 'Connection timeout',
    title: 'Sorry! Loading timed out',
    content: 'Please click and try again',
    btnTxt: 'Try again',
  },
};
