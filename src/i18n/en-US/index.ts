import { error } from './error';
import { lineDetection } from './lineDetection';

export const enUS = {
  local: { error, lineDetection },
  container: {},
  info: {},
  default: { message: { success: 'success', error: 'error' } },
};
