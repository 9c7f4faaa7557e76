import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { CacheTool } from '@/core/cache/CacheTool';
import type { Fields } from '@/core/http/types';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
import { canTell } from './canTell';

/** The time that a lucky wheel takes to stop. */
const WHEEL = 6500;

let showId: string | undefined;

/** Shows the member what has been added to a balance. A message that comes twice is shown once. */
export async function tellOfMoney(
  sum: Amount,
  { walletType }: Fields,
  messageId: string | undefined,
): Promise<void> {
  if (messageId !== undefined && messageId === showId) return;
  showId = messageId;
  if (!canTell()) return;
  const diamonds = walletType === 'liveWallet' ? '(钻石)' : '';
  const text = `+${formatMoney(sum, 2, undefined, false)}${diamonds}`;
  const sameMember = session.mark();
  const show = () => {
    if (sameMember() && canTell()) AppToast.showMoneyTips(text, 3);
  };
  if (await CacheTool.getData('rouletteLottery')) {
    void CacheTool.set('rouletteLottery', false);
    setTimeout(show, WHEEL);
  } else show();
}
