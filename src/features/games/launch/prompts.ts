import { alert } from '@/common/components/modal/alert';
import { GameAmountModal } from '@/common/components/modal/GameAmountModal';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';

/** The member sees a dialog go before the next thing comes. */
const PAUSE = 500;

async function pause(): Promise<void> {
  AppToast.loading();
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  AppToast.close();
}

/** Tells that a game converts the currency. false: the member would rather not play it. */
export async function confirmRatio(): Promise<boolean> {
  const goesOn = await new Promise<boolean>((resolve) => {
    alert({
      header: t('view.local.enterGame.gameRatioTip.tip'),
      content: t('view.local.enterGame.gameRatioTip.content'),
      leftText: t('view.local.enterGame.gameRatioTip.cancel'),
      rightText: t('view.local.enterGame.gameRatioTip.enter'),
      addContentHeight: 40,
      onLeftClick: () => resolve(false),
      onRightClick: () => resolve(true),
      onGone: () => resolve(false),
    });
  });
  if (goesOn) await pause();
  return goesOn;
}

/** Asks how much money to take along; 0 for all that the site lets along by itself, nothing without an answer. */
export async function askAmount(): Promise<string | 0 | undefined> {
  const amount = await new Promise<string | 0 | undefined>((resolve) =>
    GameAmountModal({ gameAmount: resolve, onGone: () => resolve(undefined) }),
  );
  if (amount !== undefined) await pause();
  return amount;
}
