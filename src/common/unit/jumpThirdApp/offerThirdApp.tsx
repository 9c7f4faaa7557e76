import type { GameEntry, ThirdAppInfo } from '@/api/gameTypes';
import { ModalFrame } from '@/common/components/modal/ModalFrame';
import { openDialog } from '@/common/components/modal/openDialog';
import { JumpThirdApp } from './JumpThirdApp';

/** Offers a game in its provider's own app, or as the page that the app shows. */
export function offerThirdApp(apiItem: Partial<GameEntry>, appInfo: ThirdAppInfo): void {
  openDialog((remove) => (
    <ModalFrame header={apiItem.name} closeIcon onClose={remove} innerStyle={white}>
      <JumpThirdApp apiItem={apiItem} appInfo={appInfo} onClose={remove} />
    </ModalFrame>
  ));
}

const white = { backgroundColor: '#fff' };
