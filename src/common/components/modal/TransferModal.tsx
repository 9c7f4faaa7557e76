import { StyleSheet } from 'react-native';
import { isTodaysMark } from '@/common/tools/dayMark';
import { CacheTool } from '@/core/cache/CacheTool';
import { UIMacro } from '@/core/screenMetrics';
import { currentStore } from '@/store/currentStore';
import { operatorHas } from '@/theme/operatorTraits';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';
import { TransferPromptView } from './TransferPromptView';

interface TransferOptions {
  /** It is the diamond wallet that counts. */
  isLive?: boolean;
  /** Has no effect. */
  openHint?: boolean;
}

/** From here on a member can play without a word about depositing first. */
const ENOUGH = 100;

/** Advises a member with little money to deposit before a game opens. false: the member went to do so. */
export async function TransferModal({ isLive = false }: TransferOptions = {}): Promise<boolean> {
  const { isLogin, walletBalance, liveBalance } = currentStore().getState().user;
  const mark = await CacheTool.getData('showTransferOneTimes');
  const isDue =
    operatorHas('liveRooms') &&
    isLogin &&
    !(Number(isLive ? liveBalance : walletBalance) > ENOUGH) &&
    !isTodaysMark(mark);
  return isDue ? adviseDeposit(isLive) : true;
}

export function adviseDeposit(isLive: boolean): Promise<boolean> {
  return new Promise((resolve) => {
    openDialog(
      (remove) => (
        <ModalFrame
          header={isLive ? '糟糕，钻石好像有点少喔' : '糟糕，資金好像有点少喔'}
          onBack={remove}
          innerStyle={styles.box}
        >
          <TransferPromptView resolve={resolve} close={remove} isLive={isLive} />
        </ModalFrame>
      ),
      // Whoever takes the dialog away, the caller doesn't wait for ever. An answer given before this one holds.
      () => resolve(false),
    );
  });
}

const styles = StyleSheet.create({
  box: { minHeight: 302 * UIMacro.HEIGHT_PERCENT, overflow: 'hidden', backgroundColor: 'transparent' },
});
