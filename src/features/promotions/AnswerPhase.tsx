import { ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import type { ShownAnswer } from './useAnswer';

interface Props {
  answer: Pick<ShownAnswer<unknown>, 'phase' | 'reload'>;
}

/** Stands where a page will be: what it is drawn from is on its way, or has to be asked for again. */
export function AnswerPhase({ answer: { phase, reload } }: Props) {
  return phase === 'failed' ? <ListFailed onRetry={() => void reload()} /> : <ListLoading />;
}
