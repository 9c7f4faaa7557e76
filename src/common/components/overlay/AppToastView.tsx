import type { ToastViewProps } from '@/core/overlay/AppToast';
import { LoadingVeil } from './LoadingVeil';
import { TextToast } from './TextToast';
import { TopTip } from './TopTip';

/** Draws a toast. How long it stays is not its business. */
export function AppToastView(props: ToastViewProps) {
  if (props.type === 'loading') return <LoadingVeil />;
  return props.type === 'annInfo' || props.type === 'money' ? (
    <TopTip {...props} />
  ) : (
    <TextToast {...props} />
  );
}
