import { tellUnknown } from '@/common/components/modal/tellUnknown';
import { sendMove } from '@/common/tools/sendMove';
import { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { session } from '@/core/session';
import { getUserAssert } from '@/store/actions/fundActions';
import { currentStore } from '@/store/currentStore';
import { beginOrder } from '@/store/orderUnderWay';

/**
 * Where a deposit or a withdrawal stands. What it will cost and bring is the quote, which the member confirms.
 * "unknown": it was sent and no answer came. It may be booked: it is never sent again by itself.
 */
export type OrderState<Quote> =
  { phase: 'filling' | 'quoting' | 'done' | 'unknown' } | { phase: 'confirming' | 'sending'; quote: Quote };

interface SendOptions<Answer> {
  /** Whether the order was taken; without it, the code "0" says so. */
  accepts?: (answer: Answer) => boolean;
  /** What the member reads of a refusal, in place of the server's own words. */
  refusal?: (answer: Answer) => string | undefined;
  seconds?: number;
  /** Follows a refusal at once; the member may try again. */
  onRefused?: (answer: Answer) => void;
  /** Follows once the member has read that nobody knows what has become of the order. */
  onUnknown?: () => void;
}

const isAccepted = ({ code }: ApiEnvelope<unknown>) => code === '0';

/**
 * One order of a form at a time, from the filled-in form to its end:
 *
 *   await order.ask(async () => quoteOf(await step(() => store.getDiscounts(fields))));
 *   …the member sees state.quote and presses the button…
 *   const answer = await order.send((quote) => store.pay({ ...fields, activityId: quote.activityId }));
 *
 * A press that comes while something is under way does nothing.
 */
export class MoneyOrder<Quote> {
  private state: OrderState<Quote> = { phase: 'filling' };
  private readonly step = createStep();

  constructor(private readonly onChange: (state: OrderState<Quote>) => void) {}

  /** Gets what the member has to confirm. Without it, `quote` has told them why and the form stays as it is. */
  async ask(quote: () => Promise<Quote | undefined>): Promise<void> {
    if (this.state.phase === 'quoting' || this.state.phase === 'sending') return;
    this.change({ phase: 'quoting' });
    const sameMember = session.mark();
    // What a member was to confirm goes with their session, or it would stand over the sign-in that follows.
    session.keep(() => this.amend());
    let found: Quote | undefined;
    try {
      found = await quote();
    } finally {
      // Somebody may have left the form meanwhile.
      if (this.phase() === 'quoting') {
        this.offer(sameMember() ? found : undefined);
      }
    }
  }

  /** The member has thought better of it, or picks another offer: `quote` takes the place of the last one. */
  amend(quote?: Quote): void {
    if (this.state.phase === 'sending') return;
    this.offer(quote);
  }

  /** Sends it once. Resolves to the answer when it was accepted; else the member knows what has become of it. */
  async send<Answer extends ApiEnvelope<unknown>>(
    call: (quote: Quote) => Promise<Answer | undefined | false>,
    { accepts = isAccepted, refusal, seconds = 2, onRefused, onUnknown }: SendOptions<Answer> = {},
  ): Promise<Answer | undefined> {
    if (this.state.phase !== 'confirming') return undefined;
    const { quote } = this.state;
    this.change({ phase: 'sending', quote });
    const sameMember = session.mark();
    const end = beginOrder();
    const sent = await this.step(() => sendMove(() => call(quote), accepts, refusal), {
      seconds,
      onRefused: ({ answer }) => answer && onRefused?.(answer),
    }).finally(end);
    if (!sent) this.offer(sameMember() ? quote : undefined);
    else if (sent.answer) this.change({ phase: 'done' });
    else {
      this.change({ phase: 'unknown' });
      if (sameMember()) {
        tellUnknown(sent.message ?? '', onUnknown);
        void currentStore().dispatch(getUserAssert({ isBackground: true }));
      }
    }
    // What follows an order concerns nobody else who may be here by now.
    return sameMember() ? sent?.answer : undefined;
  }

  /** Has the member confirm it; without a quote they are back at the form. */
  private offer(quote: Quote | undefined): void {
    this.change(quote === undefined ? { phase: 'filling' } : { phase: 'confirming', quote });
  }

  private phase(): OrderState<Quote>['phase'] {
    return this.state.phase;
  }

  private change(state: OrderState<Quote>): void {
    this.state = state;
    this.onChange(state);
  }
}
