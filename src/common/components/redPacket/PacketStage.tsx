/*
 * Puts the packet together from one `view`: `name` picks the state to draw, and the background
 * follows from it and the award. The stage keeps no state; presses go up through `onOpen` and
 * `onConfirm`, and a new `view` brings the next picture.
 */
import { StyleSheet, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { EndState } from './EndState';
import { ErrorState } from './ErrorState';
import { InitialState } from './InitialState';
import { PACKET, SEAL } from './packetLook';
import { RedPacketBackground } from './RedPacketBackground';
import type { RedPacketView } from './RedPacketWorker';
import { SuccessState } from './SuccessState';

interface Props {
  view: RedPacketView;
  onOpen: () => void;
  onConfirm: () => void;
}

/** The packet, and on it what there is to do or to read. */
export function PacketStage({ view, onOpen, onConfirm }: Props) {
  const { name, kind, pictures, award, remark, drawTimes, nextLotteryTime } = view;
  // A draw can succeed and still bring nothing: with an award of 0 the background is 'lose',
  // though `SuccessState` is what stands on it.
  const won = name === 'successState' && award > 0;
  const isOpen = name === 'successState' || name === 'errorState';
  // What both results need alike; each adds its own `award` or `remark`.
  const result = { kind, pictures, onConfirmClick: onConfirm };
  // The sealed packet stays outside `front`, which begins only below the seal: inside it, the seal
  // couldn't be tapped. A name that matches no state leaves the front empty on a sealed packet.
  return (
    <View style={styles.stage}>
      <RedPacketBackground pictures={pictures} shown={won ? 'win' : isOpen ? 'lose' : 'sealed'} />
      {name === 'initState' ? (
        <InitialState drawTimes={drawTimes} onRedPacketOpen={onOpen} />
      ) : (
        <View style={styles.front}>
          {name === 'successState' ? <SuccessState award={award} {...result} /> : null}
          {name === 'errorState' ? <ErrorState remark={remark} {...result} /> : null}
          {name === 'endState' ? <EndState nextLotteryTime={nextLotteryTime} /> : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { ...PACKET, alignSelf: 'center' },
  front: {
    position: 'absolute',
    top: SEAL,
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60 * UIMacro.WIDTH_PERCENT,
  },
});
