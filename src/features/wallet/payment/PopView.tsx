/*
 * Lays out a deposit in a full-screen modal before it is sent: the cards of rows, a picker when
 * there are offers, and the button that goes on. It keeps no state of its own: cards, offers and
 * the chosen offer come in as props, and what the member does goes back out through callbacks. A
 * newly picked offer therefore shows only once the owner renders it with another activityId.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { DepositOffer } from '@/api/deposit';
import type { Id } from '@/api/types';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { formStyles } from '@/common/components/form/FormPage';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { FullModal } from '@/common/components/modal/FullModal';
import { useLeaveWithPage } from '@/common/components/modal/useLeaveWithPage';
import { AppPicker } from '@/common/components/pickers/AppPicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { AccountChanged } from '../deposit/AccountChanged';
import { OrderRow } from '../order/OrderRow';
import type { WalletType } from '../recharge/depositTerms';
import type { OrderLines } from './orderLines';

/**
 * The result of confirmationOf fits in here as it is; walletType, hasChanged and onDepositChange
 * are left for the caller to add.
 */
export interface PopViewProps {
  walletType: WalletType;
  /** A card for each list. */
  cards: OrderLines[];
  /** The account that the member pays to takes no more money. */
  hasChanged?: boolean;
  /**
   * Left out or empty, there is no picker at all.
   */
  activityArray?: readonly DepositOffer[];
  /**
   * An id that matches no offer leaves the name in the picker's row blank.
   */
  activityId?: Id;
  /** The member takes another offer. */
  onActivityItemBtnClick?: (activityId: Id) => void;
  /**
   * Runs when the button at the foot is pressed: the member goes on with the deposit.
   */
  onDepositChange: () => void;
  /**
   * Handed to the modal and to useLeaveWithPage alike, so it has to suit both ways of leaving.
   */
  onClose: () => void;
}

/** What a deposit comes to, before it is sent. */
export default function PopView({
  walletType,
  cards,
  hasChanged = false,
  activityArray = [],
  activityId,
  onActivityItemBtnClick,
  onDepositChange,
  onClose,
}: PopViewProps) {
  useLeaveWithPage(onClose);
  // Takes out the false lines first, then the cards that have none left. A plain money deposit
  // comes as [[false, false], [amount, fee, arrival, false]] and ends as [[amount, fee, arrival]];
  // without the second filter an empty box would stand on top. The card's key and the hidden last
  // divider below count on this cleaned list.
  const shown = cards.map((card) => card.filter((line) => line !== false)).filter(({ length }) => length);
  // Titles serve as keys, so they have to differ within a card, and so do the first titles of the
  // cards. The picker deals in lists: the one id is wrapped for it, and the first of its answer is
  // taken.
  return (
    <FullModal
      title={walletType === 'liveWallet' ? '钻石存款' : t('view.local.deposit.deposit.title')}
      animeType="slide-right"
      onClose={onClose}
    >
      {hasChanged ? <AccountChanged /> : null}
      <ScrollView contentContainerStyle={styles.page}>
        {shown.map((card) => (
          <ShadowBoxView key={card[0]?.title} style={formStyles.card}>
            {card.map((line, index) => (
              <OrderRow key={line.title} {...line} hideLine={index === card.length - 1} />
            ))}
          </ShadowBoxView>
        ))}
        {activityArray.length ? (
          <AppPicker
            data={activityArray.map(({ id, activityName }) => ({ value: id, label: String(activityName) }))}
            value={activityId === undefined ? undefined : [activityId]}
            label={t('view.local.deposit.deposit.depositDetail.preferential')}
            onOk={([chosen]) => onActivityItemBtnClick?.(chosen)}
          >
            <PickerTouchItem>
              <ShadowBoxView style={[formStyles.card, styles.offer]}>
                <Text style={styles.label}>{t('view.local.deposit.deposit.depositDetail.preferential')}</Text>
                <Text style={styles.name} numberOfLines={1}>
                  {activityArray.find(({ id }) => id === activityId)?.activityName}
                </Text>
                <View style={styles.arrow}>
                  <ArrowIcon vertical />
                </View>
              </ShadowBoxView>
            </PickerTouchItem>
          </AppPicker>
        ) : null}
        <SubmitButton
          text={t('view.local.deposit.deposit.depositDetail.depositImmediately')}
          onPress={onDepositChange}
          style={styles.button}
        />
      </ScrollView>
    </FullModal>
  );
}

/**
 * The name takes the width that label and arrow leave, so a long one is cut on its single line and
 * the arrow keeps its place.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 15 },
  offer: { height: 45, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { fontSize: 14, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  name: { flex: 1, fontSize: 14, textAlign: 'right', color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
  arrow: { transform: [{ scale: 0.7 }] },
  button: { marginTop: 18 },
});
