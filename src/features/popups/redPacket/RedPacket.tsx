import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DrawChances, RedPacketStyle } from '@/api/activity';
import type { Id } from '@/api/types';
import { FirstUse } from '@/common/components/FirstUse';
import type { ScreenProps } from '@/containers/createContainer';
import { latestWins } from '@/core/latestWins';
import { openLogin } from '@/core/navigation/entrance';
import { session } from '@/core/session';
import { RedPacketContainer } from '../popupContainers';
import { useAppEvent } from '../useAppEvent';
import { usePopup } from '../usePopup';
import { askForPackets } from './askForPackets';
import { FloatingPacket } from './FloatingPacket';

interface Host {
  /** Shows the floating icon. */
  showRedPack?: boolean;
  /** Takes the place of the login page for visitors. */
  onLogin?: () => void;
  /** The lobby loads afresh, and the activity with it. */
  refreshing?: boolean;
  /** The activity of the promotion that the page is about. */
  detailsById?: Id;
  /** Laid over the icon's place. */
  minRedPackStyle?: StyleProp<ViewStyle>;
}

type Props = ScreenProps<typeof RedPacketContainer, Host>;

const loadModal = () => import('./RedPacketModal');

/** The lobby and a promotion's page may both hear the call for a red packet: the first one answers. */
let opener: object | undefined;

/** The site's red packet: its floating icon, and the packets to open. */
function RedPacketView({ store }: Props) {
  const { showRedPack = true, refreshing = false, detailsById, onLogin, minRedPackStyle, user } = store;
  const [activity, setActivity] = useState<RedPacketStyle['activity']>();
  const [showsIcon, setShowsIcon] = useState(false);
  const [opened, setOpened] = useState<{ activityMessageId: Id; chances: DrawChances }>();
  const [own] = useState({});
  const [question] = useState(latestWins);

  const load = useEffectEvent(async () => {
    const isLatest = question();
    const answer = await store.getRedPacketStyle();
    if (answer?.code !== '0' || !isLatest()) return;
    const found = answer.data?.activity;
    setActivity(found);
    setShowsIcon(Boolean(found && String(found.displayInPages).includes('1')));
    if (found) store.setRedPacketStyleFn(answer.data);
  });
  const isFirst = useRef(true);
  useEffect(() => {
    if (refreshing || isFirst.current) void load();
    isFirst.current = false;
  }, [refreshing]);

  const free = () => {
    if (opener === own) opener = undefined;
  };
  useEffect(
    () => () => {
      if (opener === own) opener = undefined;
    },
    [own],
  );
  const close = () => {
    free();
    setOpened(undefined);
  };
  const open = async (askedFor?: Id) => {
    if (opener) return;
    opener = own;
    if (!user.isLogin) {
      // The other pages hear the same call before this one's turn is over.
      queueMicrotask(free);
      if (onLogin) onLogin();
      else openLogin();
      return;
    }
    const sameMember = session.mark();
    const activityMessageId = activity?.activityId || detailsById || askedFor || '';
    const chances = await askForPackets(() => store.getDrawChances({ activityMessageId }));
    if (chances && sameMember()) setOpened({ activityMessageId, chances });
    else free();
  };
  useAppEvent('openRedPacket', (id) => void open(id));
  useAppEvent('rn_login_out', close);

  const isShown = usePopup('redPacket', opened !== undefined);
  return (
    <>
      {showRedPack && showsIcon ? (
        <FloatingPacket
          uri={activity?.normalEffect}
          onPress={() => void open()}
          onClose={() => setShowsIcon(false)}
          style={minRedPackStyle}
        />
      ) : null}
      {isShown && opened ? <FirstUse load={loadModal} props={{ ...opened, onClose: close }} /> : null}
    </>
  );
}

export const RedPacket = RedPacketContainer<Host>(RedPacketView);
