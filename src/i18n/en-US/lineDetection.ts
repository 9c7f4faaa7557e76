import type { Area } from '../Area';
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

export const lineDetection: Area<'lineDetection'> = {
  experience: 'Try it now',
  retry: 'Please click and try again',
  checkDetail: 'View details',
  close: 'Close',
  checking: liveVoice('Getting line, please wait patiently...'),
  checkingSuccess: liveVoice('Line detection succeeded and is entering...'),
  entering: liveVoice('Entering...'),
  skip: builder`Skip after ${0}`,
  error: {
    network: {
      title: 'Network connection failed',
      message:
        'The network connection failed, please confirm that your network connection is normal and try again!',
    },
    line: {
      title: 'Line acquisition failed',
      message: 'Failed to access the net, please confirm your network connection is normal and try again.',
    },
    host: {
      title: 'Server connection failed',
      message: faultReport(
        builder`An unknown error occurred, please contact online customer service and provide the following information:\nCurrent ip:${0}\nVersion number: v${1}`,
        'Get failed',
      ),
    },
    checkDo: {
      title: 'Connection test failed',
      message: 'Connection test failed, please check your network connection and try again.',
    },
  },
};
