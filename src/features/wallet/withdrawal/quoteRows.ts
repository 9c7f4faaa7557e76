import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { formatNum } from '@/common/tools/formatNum';
import { moneySettings } from '@/common/tools/moneySettings';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import type { WithdrawalQuote } from './WithdrawalHelper';

interface QuoteRow {
  title: string;
  value: string;
  /** What the member is paid. */
  isMain?: boolean;
}

const isSome = (value: Amount | undefined) => Boolean(toDecimal(value)?.gt(0));

/** Whether anything would be left to pay out. */
export const paysOut = ({ fees }: WithdrawalQuote): boolean => isSome(fees.actualWithdraw);

/** What the member reads before they confirm. The site has worked the sums out; they show as they came. */
export function quoteRows({ request, entry, isNewKey, fees }: WithdrawalQuote): QuoteRow[] {
  const { digiccyExchangeRate: rate = '', digiccyNum = '' } = fees;
  const rows: QuoteRow[] = [
    {
      title: t('view.local.deposit.withdrawal.WithdrawalCountedList.counterFee'),
      value: formatMoney(fees.counterFee),
    },
    {
      title: t('view.local.deposit.withdrawal.WithdrawalCountedList.administrativeFee'),
      value: formatMoney(fees.administrativeFee),
    },
    {
      title: t('view.local.deposit.withdrawal.WithdrawalCountedList.deductFavorable'),
      value: formatMoney(fees.deductFavorable),
    },
    {
      title: t('view.local.deposit.withdrawal.WithdrawalCountedList.finalWithdrawalAmount'),
      value: formatMoney(fees.actualWithdraw),
      isMain: true,
    },
  ];
  if (isNewKey) {
    rows.unshift(
      { title: t('view.local.deposit.bindBank.formList.accountType'), value: request.pixType ?? '' },
      { title: request.pixType ?? '', value: request.pixAccount },
    );
  }
  if (isSome(rate)) {
    rows.push({
      title: t('view.local.deposit.withdrawal.WithdrawalCountedList.fundExchangeRate'),
      value: `${formatNum(1)} ${entry.code} = ${moneySettings().currencySign || '￥'}${rate}`,
    });
  }
  if (isSome(digiccyNum)) {
    rows.push({
      title: t('view.local.deposit.withdrawal.WithdrawalCountedList.ArriveDigiccy')(entry.name),
      // Written out: a small sum of coins as a number would read "1e-7".
      value: toDecimal(digiccyNum)?.toFixed() ?? '',
    });
  }
  return rows;
}
