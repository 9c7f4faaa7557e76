/*
 * Opens a dialog around `JumpThirdApp` and ties the ways out of it to the event that asks for the
 * money back.
 */
import type { GameEntry, ThirdAppInfo } from '@/api/gameTypes';
import { ModalFrame } from '@/common/components/modal/ModalFrame';
import { openDialog } from '@/common/components/modal/openDialog';
import { appEvents } from '@/core/events';
import { JumpThirdApp } from './JumpThirdApp';

/** Offers a game in its provider's own app, or as the page that the app shows. */
export function offerThirdApp(apiItem: Partial<GameEntry>, appInfo: ThirdAppInfo): void {
  openDialog((remove) => {
    const decline = () => appEvents.emit('exit_game', { 'search.apiId': apiItem.apiId });
    // Closing by the frame counts as declining. The buttons inside get the bare `remove`, because
    // a member who goes on to play needs the money at the provider.
    const close = () => {
      remove();
      decline();
    };
    return (
      <ModalFrame header={apiItem.name} closeIcon onClose={close} innerStyle={white}>
        <JumpThirdApp apiItem={apiItem} appInfo={appInfo} onClose={remove} onDecline={decline} />
      </ModalFrame>
    );
  });
}

const white = { backgroundColor: '#fff' };
