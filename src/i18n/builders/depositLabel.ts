import { AppTheme } from '@/theme/AppTheme';

/** One operator's members top up where all others deposit; its look tells which build this is. */
export const depositLabel = (deposit: string, topUp: string): string =>
  AppTheme.SKIN_TYPE === 'quinmar_627' ? topUp : deposit;
