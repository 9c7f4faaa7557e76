import type { PopViewProps } from '../payment/PopView';
import PopView from '../payment/PopView';
import { ThirdPop, type ThirdPopProps } from './ThirdPop';

export interface PaymentDialogsProps {
  confirmation?: Omit<PopViewProps, 'onClose'>;
  payment?: Omit<ThirdPopProps, 'onClose'>;
  onClose: () => void;
}

/** All that follows the deposit form, in one file: whoever has paid must not wait for more code. */
export default function PaymentDialogs({ confirmation, payment, onClose }: PaymentDialogsProps) {
  if (payment) return <ThirdPop {...payment} onClose={onClose} />;
  return confirmation ? <PopView {...confirmation} onClose={onClose} /> : null;
}
