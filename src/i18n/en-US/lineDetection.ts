export const lineDetection = {
  retry: 'Please click and try again',
  checkDetail: 'View details',
  close: 'Close',
  checking: () => 'Getting line, please wait patiently...',
  checkingSuccess: () => 'Line detection succeeded and is entering...',
  entering: () => 'Entering...',
  skip: (seconds: number) => `Skip after ${seconds}`,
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
      message: (ip: string, version: string) =>
        `An unknown error occurred, please contact online customer service and provide the following information:\nCurrent ip:${ip || 'Get failed'}\nVersion number: v${version}`,
    },
    checkDo: {
      title: 'Connection test failed',
      message: 'Connection test failed, please check your network connection and try again.',
    },
  },
};
