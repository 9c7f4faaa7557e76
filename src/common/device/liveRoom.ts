import { HttpApiMap } from '@/api/HttpApiMap';
import { figureIn } from '@/core/decimals';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { device } from '@/platform/device';
import { liveStream } from '@/platform/liveStream';

/** A room as the lists of live rooms have it; fields that aren't named here go to the server too. */
export interface LiveRoomRecord {
  roomId?: number | string;
  charge?: unknown;
  guest?: unknown;
  isLogin: boolean;
  /** The member comes from a live promotion, whose offer shows at once. */
  activityReturn?: boolean;
  [field: string]: unknown;
}

const NOT_ON_AIR = '非常抱歉该主播目前没有在直播唷';
const BEFORE_JOIN = 1100;

const fail = (message: string) => AppToast.close(() => AppToast.error(message));

/** Enters a live room. The caller has put the loading toast up; `beforeJoin` runs once the room lets us in. */
export async function onEnterLiveRoom(
  room: LiveRoomRecord,
  beforeJoin?: () => void,
  list: readonly unknown[] = [],
): Promise<void> {
  if (!liveStream) {
    fail(t('view.local.home.touristThirdAppTitle'));
    return;
  }
  if (room.activityReturn) await getFirstLiveRecharge(true);
  const isFailureTold = failures.watch();
  const answer = await HttpApiMap.liveStream.into({ deviceId: device.uniqueId(), ...room });
  if (!answer) {
    if (isFailureTold()) AppToast.close();
    else fail(t('view.local.error.500.errorToast'));
  } else if (!answer.success) {
    fail(answer.message || t('view.local.common.operatedFail'));
  } else if (figureIn(answer.model?.showStatus) === 1) {
    liveStream.notOnAir();
    fail(NOT_ON_AIR);
  } else {
    const { domain = '', token = '' } = answer.model ?? {};
    beforeJoin?.();
    setTimeout(
      () => void onJoinLive(domain, token, { ...room, callBackList: list }, room.isLogin),
      BEFORE_JOIN,
    );
  }
}

/** Opens the room in the phone's shell. */
export async function onJoinLive(
  domain: string,
  token: string,
  { roomId, charge, guest, callBackList }: LiveRoomRecord & { callBackList?: readonly unknown[] },
  isLogin: boolean,
): Promise<void> {
  const ticket = { domain, token, roomId, charge, guest, isLogin, liveList: callBackList ?? [] };
  const visited = await liveStream?.join(ticket).catch(() => false);
  AppToast.close();
  if (visited && isLogin) await HttpApiMap.liveStream.recentAdd({ roomId });
}

/** Tells the live rooms whether to offer the member a first recharge. */
export async function getFirstLiveRecharge(soon: boolean): Promise<void> {
  const answer = await HttpApiMap.liveStream.getUserFirstLiveRecharge({}, { isBackground: true });
  if (!answer?.success) return;
  const { liveActivityStatus, isFirstLiveRecharge } = answer.data ?? {};
  liveStream?.offerFirstRecharge(liveActivityStatus === true && isFirstLiveRecharge === true, soon);
}
