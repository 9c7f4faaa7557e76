import { inTime } from '@/core/inTime';

const PATIENCE = 1500;

/** An answer that a member needn't wait for: without one after a moment, things go on. */
export const soon = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  inTime(answer, PATIENCE).catch(() => undefined);
