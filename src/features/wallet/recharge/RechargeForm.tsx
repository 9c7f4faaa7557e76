import type { WalletQuery } from '@/api/deposit';

/** Channel, method and limits come from the store, so that they always belong together. */
export interface RechargeFormProps {
  walletType: WalletQuery['walletType'];
  /** The page is one of the tabs of a live room. */
  isTabBar?: boolean;
  /** Leaves more room under the button. */
  isCustomVip?: boolean;
  /** The site takes deposits only from members with a bound bank card. */
  forceBindBankcard?: boolean;
  /** Asks for that card. */
  openBindBankTip: () => void;
}

export default function RechargeForm(_props: RechargeFormProps) {
  return null;
}
