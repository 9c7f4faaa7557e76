import { createContainer } from '@/containers/createContainer';
import { changeConfig, setRedPacketStyleFn } from '@/store/actions/homeActions';
import { showLogin } from '@/store/actions/userActions';

/** The floating red packet and the panel on which it is opened. */
export const RedPacketContainer = createContainer({
  pick: ({ user }) => ({ user }),
  redux: ({ user }) => ({ user }),
  actions: { changeConfig, setRedPacketStyleFn },
  action: { showLogin },
  services: ({ activity }) => ({
    getRedPacketStyle: () => activity.getFloat(),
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
    signDetail: () => task.getSignDetail(),
  }),
});
