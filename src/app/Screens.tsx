import { BelowDialogs } from '@/common/components/overlay/BelowDialogs';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { RootNavigator } from './RootNavigator';

/** Everything behind the first picture, and what stands above it. */
export default function Screens() {
  return (
    <>
      <BelowDialogs>
        <RootNavigator />
      </BelowDialogs>
      <OverlayView />
    </>
  );
}
