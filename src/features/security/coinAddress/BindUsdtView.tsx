/*
 * Shows where one way to pay out leads: a card with the account on record, or the form that binds
 * an account. The way is named by a code in the route, which picks the entry out of the member's
 * cards, and that entry both titles the page and decides between the two views. AddAddress gets
 * the same store, code and entry, so it works on what was looked up here.
 */
import { useState } from 'react';
import { formStyles } from '@/common/components/form/FormPage';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { BindBtcContainer } from '@/features/security/securityContainers';
import { FactCard } from '../FactCard';
import { RouteModal } from '../RouteModal';
import { AddAddress } from './AddAddress';

/** The account that a member is paid out to in one way, or the form that binds it. */
function BindUsdt({ store }: ScreenProps<typeof BindBtcContainer>) {
  const { user, bankCards, history } = store;
  // Read on the first render and then kept, so a later change of the history can't turn a
  // half-filled form into that of another code. Without the parameter the code is '' .
  const [code] = useState(() => paramsOf(history, 'BindUsdtView').code ?? '');
  const entry = bankCards.find((card) => card.code === code);
  // Until the member has bound one of the integrated accounts, what is on record counts for nothing.
  const isUnbound = user.IsWithdrawIntegration && !user.IsWithdrawIntegrationBinded;
  // With IsWithdrawIntegration set and IsWithdrawIntegrationBinded not, an entry that holds a card
  // number still gives undefined here, and the form is shown.
  const bound = isUnbound ? undefined : entry?.bankCardInfo;
  const addressTitle = t('view.local.securityCenter.address')(code);
  const protocolTitle = t('view.local.securityCenter.protocol')(code);
  return (
    <RouteModal
      title={t('view.local.securityCenter.myDigccyNum')(entry?.name || code)}
      onClose={history.goBack}
    >
      {bound?.bankcardNumber ? (
        <KeyboardScrollView contentContainerStyle={formStyles.page}>
          <FactCard
            facts={[
              [t('view.local.securityCenter.realName'), user.realName],
              [t('view.local.securityCenter.phoneNumber'), user.phone],
              [addressTitle, bound.bankcardNumber],
              ...(bound.digiccyProtocol ? [[protocolTitle, bound.digiccyProtocol] as const] : []),
            ]}
          />
        </KeyboardScrollView>
      ) : (
        <AddAddress store={store} code={code} entry={entry} />
      )}
    </RouteModal>
  );
}

export default BindBtcContainer(BindUsdt);
