import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { openAddress } from '@/platform/openAddress';

interface Texts {
  /** Where the address leads. */
  content: string;
  /** The button that leads there; without it "confirm". */
  rightText?: string;
  failure: string;
}

/** Opens an address outside the app. Where that needs a press of its own, the member gets a button for it. */
export async function openOutside(address: string, { content, rightText, failure }: Texts): Promise<void> {
  const fail = () => AppToast.error(failure);
  const opening = await openAddress(address);
  if (opening === 'failed') fail();
  if (opening !== 'blocked') return;
  alert({
    content,
    rightText: rightText ?? t('view.local.common.confirm'),
    onRightClick: () => void openAddress(address).then((again) => again === 'opened' || fail()),
  });
}
