import { memo } from 'react';
import { InOverlay } from '../overlay/InOverlay';
import { ModalFrame, type ModalProps } from './ModalFrame';

interface Props extends ModalProps {
  /** Draws the dialog where it stands, not above everything; a tap beside its box then does nothing. */
  isInit?: boolean;
}

/** A dialog that shows for as long as it is mounted: the screen stops drawing it in `onClose`. */
export const AppModal = memo(function AppModal({ isInit = false, ...props }: Props) {
  if (isInit) return <ModalFrame {...props} closeOnMask={false} />;
  return (
    <InOverlay onLost={props.onClose ?? props.onBack}>
      <ModalFrame {...props} />
    </InOverlay>
  );
});
