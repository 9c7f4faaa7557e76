import { t } from '@/core/i18n/i18n';
import type { Choice } from '../records/RecordFilterBar';
import type { Span } from '../records/spans';

const all = ['all', 'today', 'yesterday', 'thisWeek', 'sevenDays', 'thisMonth', 'lastMonth'] as const;

/** The times that records can be searched by; all of them, unless some are named. */
export const spanChoices = (...offered: Span[]): Choice<Span>[] =>
  (offered.length ? offered : all).map((value) => ({
    value,
    label: t(`view.container.allPersonRecommendV2.${value}`),
  }));
