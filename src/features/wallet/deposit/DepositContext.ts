import { createController } from '@/containers/createController';
import type { DepositHelper, DepositStore } from './DepositHelper';

/**
 * What the parts of the deposit page share. It doesn't reach into a dialog: that gets what it needs as props. While
 * another channel's methods are on their way, the form below the channels still sees the last channel, and can't be
 * pressed.
 */
interface DepositPage extends DepositStore {
  helper: DepositHelper;
  /**
   * Another number: the form starts afresh, because the member has chosen a channel, or has come back to the page. Takes
   * the place of the events "channelSelect" and "saving". Another method shows by `depositReducer.depositMethodItem`.
   */
  round: number;
}

const [Context, usePage] = createController<DepositPage>();

export const DepositContext = Context;

export function useDepositController(): DepositPage {
  const page = usePage();
  if (!page) throw new Error('only the deposit page provides this');
  return page;
}
