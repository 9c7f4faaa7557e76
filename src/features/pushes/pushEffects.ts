/*
 * Maps the kind of a push to its effect on the store, the app's events and what the member sees.
 * `withBody` and `withSum` stand before the effects that need data: they parse `msgBody` and skip
 * the effect when it holds nothing usable. Effects that have to wait return their promise, so that
 * a caller can finish one entry before it starts the next.
 */
import type { Amount } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { toDecimal } from '@/core/decimals';
import { appEvents } from '@/core/events';
import type { Fields } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import type { CorvoWebSocketContext, PushMessage } from '@/core/push';
import { takeBalance } from '@/store/actions/fundActions';
import { setUpdateLiveList } from '@/store/actions/liveActivityActions';
import {
  setGlobalIsNew,
  setGlobalIsPoint,
  setIsActivity,
  setWebsocketUpdate,
} from '@/store/actions/promotionActions';
import { updateUserFn } from '@/store/actions/userActions';
import { currentStore } from '@/store/currentStore';
import type { UserRecord } from '@/store/slices/user';
import { canTell } from './canTell';
import { remindOfRedPacket } from './remindOfRedPacket';
import { tellOfMoney } from './tellOfMoney';

/**
 * The fields are optional because an entry comes from the server and is not checked before it gets
 * here.
 */
type Entry = Partial<PushMessage>;
type Effect = (entry: Entry, context: CorvoWebSocketContext) => void | Promise<void>;

/**
 * Gives undefined for broken JSON and for JSON that is no object, such as `7` or `"text"`. The
 * fields themselves stay unchecked.
 */
function bodyOf({ msgBody }: Entry): Fields | undefined {
  try {
    const body: unknown = JSON.parse(msgBody ?? '');
    // `typeof null` is 'object' too, so null needs its own test.
    return typeof body === 'object' && body !== null ? (body as Fields) : undefined;
  } catch {
    return undefined;
  }
}

/** An effect that needs what the entry holds. */
const withBody =
  (effect: (body: Fields, entry: Entry) => void | Promise<void>): Effect =>
  (entry) => {
    const body = bodyOf(entry);
    // Hands on the promise of the effect, if there is one; otherwise nobody could wait for it or
    // hear of its failure.
    return body && effect(body, entry);
  };

/** The same for an entry about money: without a readable sum it says nothing. */
const withSum = (name: string, effect: (sum: Amount, body: Fields, entry: Entry) => void | Promise<void>) =>
  withBody((body, entry) => (toDecimal(body[name]) ? effect(body[name] as Amount, body, entry) : undefined));

const updateMember = (fields: Partial<UserRecord>) => void currentStore().dispatch(updateUserFn(fields));

/** There is more to read than before. */
function countUnread(): void {
  const { dispatch, getState } = currentStore();
  dispatch(setGlobalIsPoint(true));
  // A count that is unset or no number starts from 0: undefined turns into NaN, then 0, and the
  // first push makes it 1.
  updateMember({ unreadCount: (Number(getState().user.unreadCount) || 0) + 1 });
  appEvents.emit('unReadCount');
  appEvents.emit('newMessages');
}

/** What each kind of push does. */
export const pushEffects: ReadonlyMap<string, Effect> = new Map<string, Effect>([
  [
    'SYS_ANN',
    () => {
      // Only the toast depends on `canTell`; the message counts as unread during a game too.
      if (canTell()) AppToast.sysAnnInfo(t('view.local.common.sysAnnInfo'));
      countUnread();
    },
  ],
  ['MCENTER_READ_COUNT', countUnread],
  ['PLAYER_ADVISORY_REPLY', countUnread],
  ['user_balance_change', withSum('balanceAfter', (sum) => void currentStore().dispatch(takeBalance(sum)))],
  ['live_user_balance_change', withSum('balanceAfter', (sum) => updateMember({ liveBalance: sum }))],
  [
    'user_balance_add',
    withSum('balanceAdd', (sum, body, { messageId }) => tellOfMoney(sum, body, messageId)),
  ],
  [
    // The server wants to hear that it has arrived.
    'user_balance_add_event',
    ({ messageId, subscribeType }, context) =>
      void context.send(JSON.stringify({ messageId, subscribeType })),
  ],
  [
    'live_room_status_changed',
    withBody((room) => {
      currentStore().dispatch(setUpdateLiveList(room));
      appEvents.emit('getWsObj', room);
    }),
  ],
  [
    'activity_update',
    async () => {
      // Set before the wait below, so this mark doesn't depend on the cache.
      currentStore().dispatch(setGlobalIsNew(true));
      // A list that the member is looking at doesn't change by itself: the tab offers it.
      const isLooking = (await CacheTool.getData('routName')) === 'promotion';
      // With 'promotion' as the last tab the list gets an offer to update; with any other tab,
      // `setIsActivity` marks the news instead.
      currentStore().dispatch(isLooking ? setWebsocketUpdate(true) : setIsActivity(true));
    },
  ],
  [
    'activity_apply_after_deposit',
    () => {
      // Sets the same mark as an unread message but leaves the count alone, since there is nothing
      // to read.
      currentStore().dispatch(setGlobalIsPoint(true));
      appEvents.emit('activityApplyAfterDeposit');
    },
  ],
  ['RED_PACKET_REMINDER', withBody(remindOfRedPacket)],
]);
