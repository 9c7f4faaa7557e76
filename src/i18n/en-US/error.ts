const network = 'The network is abnormal, please change the network or refresh the page and try again';

export const error = {
  errorToast: 'sorry!Loading timed out. Please back to previous page or refresh again.',
  303: { errorToast: network },
  400: { errorToast: 'Request parameter error' },
  404: { errorToast: 'Requested address does not exist' },
  500: { errorToast: 'Service exceptions' },
  502: { errorToast: network },
  603: { errorToast: network },
  801: { errorToast: 'Connection timeout' },
};
