import { t } from '../i18n/i18n';
import type { ApiEnvelope } from './types';

/**
 * For what can't be shown without data: a yes that brings none is a refusal, and the member reads that nothing came.
 * `isThere` looks for the part that is needed.
 */
export async function withData<Data>(
  asked: Promise<ApiEnvelope<Data> | undefined>,
  isThere: (data: Data | undefined) => unknown = Boolean,
): Promise<ApiEnvelope<Data> | undefined> {
  const answer = await asked;
  if (answer?.code !== '0' || isThere(answer.data ?? undefined)) return answer;
  return { code: 'empty', message: t('view.local.deposit.audit.temporarilyNoData') };
}
