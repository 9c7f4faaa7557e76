import { t } from '@/core/i18n/i18n';
import { ListEmpty, ListFailed, ListLoading } from '../records/ListNotice';
import type { ShownAnswer } from './useAnswer';

interface Props {
  answer: Pick<ShownAnswer<unknown>, 'phase' | 'reload'>;
}

/** Stands where a page will be: what it is drawn from is on its way, has to be asked for again, or doesn't exist. */
export function AnswerPhase({ answer: { phase, reload } }: Props) {
  if (phase === 'failed') return <ListFailed onRetry={() => void reload()} />;
  return phase === 'loading' ? (
    <ListLoading />
  ) : (
    <ListEmpty text={t('view.local.deposit.audit.temporarilyNoData')} />
  );
}
