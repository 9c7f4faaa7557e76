import type { WalletQuery } from '@/api/deposit';
import type { Amount } from '@/api/types';
import { accMul } from '@/common/tools/products';
import { textIn } from '@/core/http/read';
import type { DepositState } from '@/store/slices/depositReducer';

export type WalletType = WalletQuery['walletType'];

/** How the chosen method wants to be told an amount. */
export interface DepositTerms {
  walletType: WalletType;
  /** The channel takes digital currency. */
  isCoin: boolean;
  /** Coins are sent to an address that the member sees at once, as many as they like: nothing is to be filled in. */
  isByAddress: boolean;
  /** The amount is a number of coins, whose worth is what arrives. */
  inCoins: boolean;
  /** The amount is a number of diamonds. */
  inDiamonds: boolean;
  /** Diamonds for a unit of money. */
  diamondRate: number;
  /** Money for a coin; missing where the method takes none. */
  coinRate?: Amount;
  /** How many decimals a number of coins may have; missing where any will do. */
  coinScale?: number;
  /** The site's own coins that the member has, where the channel is paid with those. */
  coinsLeft?: Amount;
  /** Both count as the amount does; missing where there is no limit. */
  least?: number;
  most?: number;
  /** The member pays on a page of its own; any other method is paid by hand, to an account that shows next. */
  isByLink: boolean;
  /** Some digits come on top, by which the site tells payers apart. */
  hasAddOn: boolean;
  needsBank: boolean;
  needsCode: boolean;
}

/** As much of the member's record as the amount depends on. */
interface Payer {
  /** By the coin's code; sites without coins of their own send `null`. */
  digiccyAmountScale?: Record<string, number | null> | null;
  velqaBalance?: Amount;
}

export const isDigitalCurrency = ({ depositChannelItem }: Pick<DepositState, 'depositChannelItem'>) =>
  depositChannelItem.channelAccountType === '3';

/** The channel that takes the site's own coins, which sports sites call by another name. */
export const isOwnCoin = ({ depositChannelItem }: Pick<DepositState, 'depositChannelItem'>) =>
  depositChannelItem.independentDigiccyChannel === 'velqadrusk_digiccy';

const CODE_ACCOUNTS = ['10', '11', '12'];

export function termsOf(
  deposit: DepositState,
  walletType: WalletType,
  { digiccyAmountScale, velqaBalance }: Payer,
): DepositTerms {
  const { depositMethodItem: method, depositMethodData, isOnline, minAmount, maxAmount } = deposit;
  const { bankCode, type, accountType = '' } = method;
  const isCoin = isDigitalCurrency(deposit);
  const inCoins = isCoin && Number(type) === 1;
  const inDiamonds = walletType === 'liveWallet' && !inCoins;
  const diamondRate = depositMethodData.diamondRate || 1;
  const unit = inDiamonds ? diamondRate : 1;
  const isByLink = isOnline || Number(type) === 2;
  return {
    walletType,
    isCoin,
    isByAddress: isCoin && Boolean(method.addressQrcodeUrl),
    inCoins,
    inDiamonds,
    diamondRate,
    coinRate: isCoin ? method.digiccyExchangeRate : undefined,
    coinScale: isCoin ? (digiccyAmountScale?.[textIn(bankCode).toUpperCase()] ?? undefined) : undefined,
    coinsLeft: isOwnCoin(deposit) ? (velqaBalance ?? 0) : undefined,
    least: minAmount === undefined ? undefined : accMul(minAmount, unit),
    most: maxAmount === undefined ? undefined : accMul(maxAmount, unit),
    isByLink,
    hasAddOn: deposit.isRandomAmount && isByLink && walletType === 'gameWallet',
    needsBank: isOnline,
    needsCode: CODE_ACCOUNTS.includes(accountType),
  };
}
