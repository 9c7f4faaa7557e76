/*
 * Puts together what belongs to the chosen deposit method: a wallet panel for own coins, the
 * remark with its tutorial link, the amount card with the quick amounts, and a note for BTC. It
 * keeps no state of its own: both ways of giving an amount report through the same onChange, and
 * the entry comes back from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import type { DepositState } from '@/store/slices/depositReducer';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { CoinWalletPanel } from './CoinWalletPanel';
import { DepositAmountForm } from './DepositAmountForm';
import { DepositTutorialLink } from './DepositTutorialLink';
import { type DepositTerms, isOwnCoin } from './depositTerms';
import { QuickAmounts } from './QuickAmounts';
import { tutorialIn } from './tutorialIn';
import type { DepositEntry } from './validateAmount';

interface Props {
  deposit: DepositState;
  terms: DepositTerms;
  entry: DepositEntry;
  /**
   * Typing and quick amounts both end here. A quick amount sets inputMoney and typedMoney
   * together, so the input shows what was touched.
   */
  onChange: (part: Partial<DepositEntry>) => void;
}

/** What the chosen method has to say, and what it asks for. */
export function MethodForm({ deposit, terms, entry, onChange }: Props) {
  const language = useLanguage();
  const { depositMethodItem: method, depositMethodData } = deposit;
  const { remark, remarkName } = method;
  // With isByAddress there is no amount to ask for, so the heading, the card and the quick amounts
  // are left out together.
  const { isCoin, isByAddress, inCoins, inDiamonds } = terms;
  // Looked up for coins only; for other methods the link stays away even if the method carries
  // tutorials.
  const tutorial = isCoin ? tutorialIn(language, method.tutorialsMobile) : undefined;
  // The id is compared with undefined so that an id of 0 still counts. It is also the panel's key:
  // another method mounts a new panel, and nothing held for the previous wallet carries over.
  return (
    <>
      {isOwnCoin(deposit) && method.id !== undefined ? (
        <CoinWalletPanel key={method.id} methodId={method.id} />
      ) : null}
      {remark || tutorial ? (
        <View style={styles.remark}>
          <View style={styles.title}>
            <Text style={styles.heading}>{remark ? remarkName : ''}</Text>
            {tutorial ? <DepositTutorialLink tutorial={tutorial} domain={method.domain} /> : null}
          </View>
          {remark ? <Text style={styles.text}>{remark}</Text> : null}
        </View>
      ) : null}
      {isByAddress ? null : (
        <>
          <Text style={styles.heading}>
            {inDiamonds
              ? '存款钻石'
              : t(`view.local.deposit.deposit.${inCoins ? 'quickNumSelect' : 'quickSelect'}`)}
          </Text>
          <DepositAmountForm
            entry={entry}
            terms={terms}
            method={method}
            banks={depositMethodData.arrayList ?? []}
            onChange={onChange}
          />
          <QuickAmounts
            amounts={method.quickMoneys ?? []}
            terms={terms}
            chosen={entry.inputMoney}
            onChoose={(inputMoney) => onChange({ inputMoney, typedMoney: inputMoney })}
          />
        </>
      )}
      {method.bankCode === 'BTC' ? (
        <ShadowBoxView style={[formStyles.card, styles.note]}>
          <Text style={styles.heading}>{t('view.local.deposit.deposit.depositDetail.note')}</Text>
          <Text style={styles.text}>{t('view.local.deposit.depositCenterContainer.btcRemark')}</Text>
        </ShadowBoxView>
      ) : null}
    </>
  );
}

/**
 * The title row spreads its two children apart, so the empty heading drawn without a remark still
 * keeps the tutorial link at the right.
 */
const styles = StyleSheet.create({
  remark: { gap: 4 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  heading: { fontSize: 15, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  text: { fontSize: 13, lineHeight: 20, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  note: { gap: 6, paddingVertical: 12 },
});
