import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form } from './method';
import type { Id } from './types';

/** Help in three steps: topics, the questions of a topic, the answers to a question. */
export const helpCenter = {
  getHelpFirstType: form<ApiEnvelope<HelpEntry[]>>(mobileApi.helpCenter.helpFirstType),
  getSecondType: form<ApiEnvelope<{ name?: string; list?: HelpEntry[] }>, { searchId: Id }>(
    mobileApi.helpCenter.secondType,
  ),
  getHelpDetail: form<ApiEnvelope<{ list?: HelpArticle[] }>, { searchId: Id }>(
    mobileApi.helpCenter.helpDetail,
  ),
};

export interface HelpEntry {
  id: Id;
  name: string;
}

export interface HelpArticle {
  helpTitle: string;
  /** HTML. */
  helpContent: string;
}
