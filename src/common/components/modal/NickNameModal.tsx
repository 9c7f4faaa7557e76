import { StyleSheet } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { ModalFrame } from './ModalFrame';
import { NickNameForm } from './NickNameForm';
import { openDialog } from './openDialog';

interface NickNameOptions {
  /** Told the name once it is saved. */
  nickNameCallback?: (nickname: string) => void;
}

/** Has the member choose a name for the live rooms. The result takes the dialog away. */
export const NickNameModal = ({ nickNameCallback }: NickNameOptions = {}): (() => void) =>
  openDialog((remove) => (
    <ModalFrame header="设定直播暱称" onClose={remove} innerStyle={styles.box}>
      <NickNameForm nickNameCallback={nickNameCallback} onModalClose={remove} />
    </ModalFrame>
  ));

const styles = StyleSheet.create({
  box: { minHeight: 287 * UIMacro.WIDTH_PERCENT, overflow: 'hidden', backgroundColor: 'transparent' },
});
