import { createContainer } from '@/containers/createContainer';
import type { CallOptions } from '@/core/http/types';
import { changeConfig, setRedPacketStyleFn } from '@/store/actions/homeActions';
import { showLogin } from '@/store/actions/userActions';

/** The floating red packet and the panel on which it is opened. */
export const RedPacketContainer = createContainer({
  pick: ({ user }) => ({ user }),
  redux: ({ user }) => ({ user }),
  actions: { changeConfig, setRedPacketStyleFn },
  action: { showLogin },
  services: ({ activity }) => ({
    /** Nobody waits for the icon. */
    getRedPacketStyle: () => activity.getFloat(undefined, { isBackground: true }),
    getDrawChances: activity.getCountDrawTimes,
    getOpenRedPacket: activity.setGetPacket,
  }),
});

/** The daily sign-in panel. */
export const SignContainer = createContainer({
  redux: ({ config, user }) => ({ config, user }),
  action: { showLogin },
  services: ({ task }) => ({
    continueSign: task.getContinueSign,
    grandTotalSign: task.getGrandTotalSign,
    signDetail: (options?: CallOptions) => task.getSignDetail(undefined, options),
  }),
});
