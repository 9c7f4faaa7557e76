import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';
import { toastOn } from '@/core/overlay/AppToast';
import type { DialogLevel } from '@/core/overlay/overlayHost';
import { openAddress } from '@/platform/openAddress';

interface Texts {
  /** Where the address leads. */
  content: string;
  /** The button that leads there; without it "confirm". */
  rightText?: string;
  failure: string;
  /** "lock": the member is at the gesture lock. */
  level?: DialogLevel;
}

/**
 * Opens an address outside the app. Where that needs a press of its own, the member gets a button for it. Resolves to
 * whether it has opened.
 */
export async function openOutside(
  address: string,
  { content, rightText, failure, level = 'dialog' }: Texts,
): Promise<boolean> {
  const opening = await openAddress(address);
  if (opening === 'failed') toastOn(level).error(failure);
  if (opening !== 'blocked') return opening === 'opened';
  return new Promise((resolve) => {
    const openByPress = async () => {
      const isOpened = (await openAddress(address)) === 'opened';
      if (!isOpened) toastOn(level).error(failure);
      return isOpened;
    };
    alert({
      content,
      rightText: rightText ?? t('view.local.common.confirm'),
      onRightClick: () => resolve(openByPress()),
      onGone: () => resolve(false),
      level,
    });
  });
}
