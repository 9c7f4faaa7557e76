import { tellUnknown } from '@/common/components/modal/tellUnknown';
import { createStep } from '@/core/createStep';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';
import { session } from '@/core/session';
import { getUserAssert } from '@/store/actions/fundActions';
import { currentStore } from '@/store/currentStore';
import { sendMove } from './sendMove';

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
  dailySign: ['0'],
  redPacket: ['0'],
} as const;

export type Reward = keyof typeof GRANTED;

/** With these codes the site has ended the session, and the sign-in opens: a page's own notice would cover it. */
const SIGNED_OUT = ['600', '1001', '1005'];

interface ClaimOptions<Answer> {
  /** Shows a refusal where a toast with the server's words won't do. */
  tellRefusal?: (answer: Answer) => void;
  /** Follows a refusal, and, without one, a claim whose answer got lost: the page may no longer be true. */
  onFailed?: (refusal?: Answer) => void;
  /** Takes the place of the notice that nobody knows what has become of the claim. `words`: what the site said, or "". */
  tellLost?: (words: string) => void;
  /** false leaves the screen free while the claim is on its way: what is claimed elsewhere doesn't wait for it. */
  veil?: boolean;
}

const step = createStep();
/** For claims without a veil. */
const freeStep = createStep();

/**
 * The one way to claim a reward. A press while another claim is on its way does nothing, and no claim is ever sent again
 * by itself. Resolves to the answer of a claim that was granted, which is for the caller to show. Otherwise the
 * member has been told: why it was refused, or that no answer came and their balance will say.
 */
export async function claim<Answer extends ApiEnvelope<unknown>>(
  reward: Reward,
  call: () => Promise<Answer | undefined | false>,
  { tellRefusal, onFailed, tellLost = tellUnknown, veil }: ClaimOptions<Answer> = {},
): Promise<Answer | undefined> {
  const sameMember = session.mark();
  const isSignedOut = ({ code }: Answer) => SIGNED_OUT.includes(String(code));
  const isGranted = ({ code }: Answer) => GRANTED[reward].some((granted) => granted === String(code));
  const sent = await (veil === false ? freeStep : step)(
    async () => {
      const moved = await sendMove(call, isGranted);
      if (moved.answer && tellRefusal && !isSignedOut(moved.answer)) failures.tell(moved);
      return moved;
    },
    {
      veil,
      onRefused: ({ answer }) => {
        if (!sameMember()) return;
        if (answer && !failures.isTold(answer) && !isSignedOut(answer)) tellRefusal?.(answer);
        onFailed?.(answer);
      },
    },
  );
  // What comes of a claim concerns nobody else who may be here by now.
  if (!sent || !sameMember()) return undefined;
  if (!sent.answer) {
    tellLost(sent.message ?? '');
    // The member is told to look at their balance.
    void currentStore().dispatch(getUserAssert({ isBackground: true }));
    onFailed?.();
  }
  return sent.answer;
}
