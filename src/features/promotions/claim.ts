import { createStep } from '@/core/createStep';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';
import { session } from '@/core/session';
import { tellUnknown } from '@/features/wallet/order/tellUnknown';

/** By which codes the server says that it has done what was asked. Some of them are not "0", and "0" isn't. */
const GRANTED = {
  promotion: ['0', '1617'],
  vipGift: ['0'],
  rakeBack: ['0'],
  task: ['1828'],
  giftPack: ['1852'],
  bindBonus: ['1828'],
  wheel: ['1846'],
  referralBonus: ['0'],
} as const;

export type Reward = keyof typeof GRANTED;

interface ClaimOptions<Answer> {
  /** Shows a refusal where a toast with the server's words won't do. */
  tellRefusal?: (answer: Answer) => void;
  /** Follows a refusal, and a claim of which nobody knows what has become: the page may no longer be true. */
  onFailed?: () => void;
  /** false leaves the screen free while the claim is on its way. */
  veil?: boolean;
}

const step = createStep();

/**
 * The one way to claim a reward. A press while any claim is on its way does nothing, and no claim is ever sent again
 * by itself. Resolves to the answer of a claim that was granted, which is for the caller to show. Otherwise the
 * member has been told: why it was refused, or that no answer came and their balance will say.
 */
export async function claim<Answer extends ApiEnvelope<unknown>>(
  reward: Reward,
  call: () => Promise<Answer | undefined | false>,
  { tellRefusal, onFailed, veil }: ClaimOptions<Answer> = {},
): Promise<Answer | undefined> {
  const sameMember = session.mark();
  const isGranted = ({ code }: Answer) => GRANTED[reward].some((granted) => granted === String(code));
  const sent = await step(
    async () => {
      const answer = await call().catch(() => undefined);
      if (!answer) return { kind: 'done', answer: undefined };
      const outcome = { kind: isGranted(answer) ? 'done' : 'refused', answer, message: answer.message };
      // The request core may have told it already, as when the session has ended.
      if (failures.isTold(answer) || tellRefusal) failures.tell(outcome);
      return outcome;
    },
    {
      veil,
      onRefused: ({ answer }) => {
        if (!sameMember()) return;
        if (answer && !failures.isTold(answer)) tellRefusal?.(answer);
        onFailed?.();
      },
    },
  );
  // What comes of a claim concerns nobody else who may be here by now.
  if (!sent || !sameMember()) return undefined;
  if (!sent.answer) {
    tellUnknown();
    onFailed?.();
  }
  return sent.answer;
}
