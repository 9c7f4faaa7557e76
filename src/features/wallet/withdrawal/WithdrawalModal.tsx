/*
 * Lays a finished quote out in rows for the member to confirm, then mounts ModalSubmit over it to
 * collect the secrets. Nothing is sent from here: submit passes from the props to ModalSubmit
 * unchanged. The one state, asks, both decides whether ModalSubmit is mounted and carries its
 * captcha setting, so closing that dialog leaves the quote open beneath it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { WithdrawalResult } from '@/api/deposit';
import { FullModal } from '@/common/components/modal/FullModal';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { CacheTool } from '@/core/cache/CacheTool';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { OrderRow } from '../order/OrderRow';
import { ModalSubmit } from './ModalSubmit';
import { paysOut, quoteRows } from './quoteRows';
import { SendButton } from './SendButton';
import type { Secrets } from './submitWithdrawFn';
import type { WithdrawalQuote } from './WithdrawalHelper';
import { look } from './withdrawalLook';

export interface WithdrawalModalProps {
  quote: WithdrawalQuote;
  /**
   * Disables the confirm button alone; a ModalSubmit that is already open does not close when this
   * turns true.
   */
  isFreeing: boolean;
  onClose: () => void;
  submit: (secrets: Secrets, onRefused: (answer: ApiEnvelope<WithdrawalResult>) => void) => void;
}

/** What the withdrawal costs and brings, for the member to confirm. */
export default function WithdrawalModal({ quote, isFreeing, onClose, submit }: WithdrawalModalProps) {
  // Undefined means that the secrets are not being asked for.
  const [asks, setAsks] = useState<{ withCaptcha: boolean }>();
  const { entry } = quote;
  const rows = quoteRows(quote);

  const confirm = async () => {
    // Checked before asks is set, so a quote that paysOut rejects ends in a toast and nobody types
    // a password for it.
    if (!paysOut(quote)) {
      AppToast.error(t('view.local.deposit.withdrawalCenterContainer.needMoreThenZero'));
      return;
    }
    // Read on each press, so a flag stored since the last one counts. Only a stored true asks for
    // the captcha; a missing entry does not.
    setAsks({ withCaptcha: (await CacheTool.getData('WithdrawalCaptcha')) === true });
  };

  return (
    <>
      <FullModal title={t('view.local.deposit.tabs.withdrawal')} animeType="slide-right" onClose={onClose}>
        <ScrollView contentContainerStyle={look.page}>
          <ShadowBoxView style={look.card}>
            {rows.map(({ title, value, isMain }, index) => (
              <OrderRow
                key={title}
                title={title}
                value={value}
                isMain={isMain}
                hideLine={index === rows.length - 1}
              />
            ))}
          </ShadowBoxView>
          {entry.type === 'digiccy' ? (
            <ShadowBoxView style={[look.card, styles.note]}>
              <Text style={look.hint}>
                {t('view.local.deposit.withdrawal.WithdrawalCenter.digiccyToast')(entry.name)}
              </Text>
            </ShadowBoxView>
          ) : null}
          <SendButton
            text={t('view.local.deposit.withdrawal.WithdrawalCenter.confirmSubmit')}
            onPress={confirm}
            disabled={isFreeing}
          />
        </ScrollView>
      </FullModal>
      {asks ? <ModalSubmit {...asks} submit={submit} onClose={() => setAsks(undefined)} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ note: { paddingVertical: 12 } });
