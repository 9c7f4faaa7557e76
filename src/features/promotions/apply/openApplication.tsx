/*
 * Applies first, and opens a dialog only if there is an outcome to show. The dialog's own `remove`
 * becomes the modal's `onClose`.
 */
import type { ActivityMessage } from '@/api/types';
import { FirstUse } from '@/common/components/FirstUse';
import { openDialog } from '@/common/components/modal/openDialog';
import { type Apply, applyFor } from './PromotionApplyWorker';

/**
 * A dynamic import, so the modal's code isn't loaded together with this module.
 */
const loadModal = () => import('./PromotionApplyModal');

/** Applies for a promotion and shows what came of it. */
export async function openApplication(apply: Apply, promotion: ActivityMessage): Promise<void> {
  const application = await applyFor(apply, promotion);
  if (!application) return;
  openDialog((remove) => <FirstUse load={loadModal} props={{ application, apply, onClose: remove }} />);
}
