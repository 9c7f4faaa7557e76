import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';

/** Adds to a refusal how many tries the server still allows, where it counts them. */
export function withTriesLeft<Answer extends ApiEnvelope>(answer: Answer | undefined): Answer | undefined {
  const { remindTimes } = Object(answer?.data) as { remindTimes?: number };
  if (!answer || !remindTimes) return answer;
  const clause = t('view.container.securityCenter.youCanStillTry')(remindTimes);
  return { ...answer, message: `${answer.message ?? ''}${clause}` };
}
