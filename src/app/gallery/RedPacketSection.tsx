/*
 * Opens the red packet dialog in any of several named states. An opener lays that state's
 * overrides over the sealed view and hands the result to `PacketStage` inside a modal frame. Both
 * callbacks given to the stage do nothing, so nothing here moves a packet from one state to the
 * next.
 */
import { Asset } from 'expo-asset';
import { ModalFrame } from '@/common/components/modal/ModalFrame';
import { openDialog } from '@/common/components/modal/openDialog';
import { PacketStage } from '@/common/components/redPacket/PacketStage';
import { type RedPacketView, sealedPacket } from '@/common/components/redPacket/RedPacketWorker';
import { UIMacro } from '@/core/screenMetrics';
import { Openers } from './Openers';

/**
 * The asset's address may be relative, so it is resolved against the page's own; an absolute one
 * comes out unchanged.
 */
const packet = () =>
  new URL(Asset.fromModule(require('@/images/redPacket/red_packet.webp')).uri, globalThis.location?.href)
    .href;

const states: Record<string, Partial<RedPacketView>> = {
  sealed: { drawTimes: 2 },
  won: { name: 'successState', award: 8.8, drawTimes: 1 },
  lost: { name: 'successState' },
  wonOther: { name: 'successState', kind: 'redbag02', award: 1288 },
  lostOther: { name: 'successState', kind: 'redbag02' },
  refused: { name: 'errorState', remark: '您今天的抽奖次数已用完，请明天再来' },
  end: { name: 'endState', nextLotteryTime: '2026-02-01 20:00:00' },
  bare: { name: 'endState', pictures: {} },
};

const none = () => undefined;

function show(state: Partial<RedPacketView>) {
  const picture = packet();
  // `state` comes last so that it wins. The spread is shallow: the empty `pictures` of `bare`
  // replaces all three pictures.
  const view = { ...sealedPacket, pictures: { sealed: picture, win: picture, lose: picture }, ...state };
  openDialog((remove) => (
    <ModalFrame
      closeIcon
      onClose={remove}
      innerStyle={{ height: 551 * UIMacro.WIDTH_PERCENT, backgroundColor: 'transparent' }}
    >
      <PacketStage view={view} onOpen={none} onConfirm={none} />
    </ModalFrame>
  ));
}

/** A red packet in each of its states. */
export default function RedPacketSection() {
  return (
    <Openers
      views={Object.fromEntries(Object.entries(states).map(([name, state]) => [name, () => show(state)]))}
    />
  );
}
