import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';
import { openAddress } from '@/platform/openAddress';

interface Texts {
  /** Where the address leads. */
  content: string;
  /** The button that leads there; without it "confirm". */
  rightText?: string;
}

/**
 * Opens an address outside the app. A browser may want a press of its own for that: the member then gets a button.
 * Resolves to whether the page is open or offered.
 */
export async function openOutside(address: string, texts: Texts): Promise<boolean> {
  const opening = await openAddress(address);
  if (opening === 'blocked') {
    alert({
      rightText: t('view.local.common.confirm'),
      ...texts,
      onRightClick: () => void openAddress(address),
    });
  }
  return opening !== 'failed';
}
