/*
 * Shows one alert at a time about missing bets: a flag shared by all callers is raised before the
 * alert opens, and calls made until it is gone are dropped, whatever sums they bring.
 */
import type { AuditAlertData } from '@/api/types';
import { alert } from '@/common/components/modal/alert';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { openTab } from '@/core/navigation/openTab';

let isOpen = false;

/** Betting is missing before money may be paid out: says how much, and leads to the games. */
export function tellAudit({
  depositEffNeed,
  depositSum,
  favorableEffNeed,
  favorableSum,
}: AuditAlertData): void {
  if (isOpen) return;
  isOpen = true;
  alert({
    content: t('view.local.deposit.withdrawal.WithdrawalCenter.auditAlertHtmlMsg')(
      formatMoney(depositEffNeed),
      formatMoney(depositSum),
      formatMoney(favorableEffNeed),
      formatMoney(favorableSum),
    ),
    contentStyle: { textAlign: 'left', lineHeight: 24 },
    addContentHeight: 120,
    rightText: t('view.local.deposit.withdrawal.WithdrawalCenter.goToHomepage'),
    onRightClick: () => openTab('home'),
    // Lowers the flag again; without this, the reminder would show once and then not until the app
    // restarts.
    onGone: () => {
      isOpen = false;
    },
  });
}
