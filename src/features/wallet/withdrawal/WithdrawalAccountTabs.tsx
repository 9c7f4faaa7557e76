/*
 * Lets the member choose how to be paid, and shows the account that goes with it. Where
 * `isChoosing` says that one account must be picked, there is a picker in place of the tabs;
 * otherwise each way has a tab. The chosen way itself lives in the helper, which both paths tell
 * through `choose`, and comes back as `current`. Only the option picked from the list is kept
 * here.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { BankCardEntry, BankOption } from '@/api/types';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import type { WithdrawalContainer } from '../walletContainers';
import { BoundAccountRow } from './BoundAccountRow';
import { IntegratedAccount } from './IntegratedAccount';
import { accountOf, integratedList, isChoosing, wayOfChoice } from './payoutAccounts';
import type { WithdrawalHelper } from './WithdrawalHelper';

interface Props {
  store: Pick<
    ScreenProps<typeof WithdrawalContainer>['store'],
    'bankCards' | 'history' | 'IntegratedBankList' | 'IsWithdrawIntegration' | 'IsWithdrawIntegrationBinded'
  >;
  helper: WithdrawalHelper;
  /**
   * Has to be the very object from `bankCards`: the selected tab is found by identity, so a copy
   * with the same code would select none.
   */
  current: BankCardEntry;
}

/** The ways to be paid, and the account that belongs to the chosen one. */
export function WithdrawalAccountTabs({ store, helper, current }: Props) {
  const { bankCards, history } = store;
  const [picked, setPicked] = useState<BankOption>();
  // The form gives up its chosen way at the same event, so the picked option has to go too, or the
  // field would name an account that is no longer chosen.
  useEffect(() => appEvents.on('savingtab', () => setPicked(undefined)), []);
  const mustChoose = isChoosing(store);

  // The option is remembered in any case, but the helper is told only if a way belongs to it;
  // without one its choice stays as it was.
  const pick = (option: BankOption) => {
    setPicked(option);
    const way = wayOfChoice(option, bankCards);
    if (way) helper.choose(way);
  };

  // With integration and nothing to pick, just the first way gets a tab: of three entries,
  // `slice(0, 1)` leaves one. While a pick is still due, the account row is held back, as
  // `current` isn't yet the member's own choice.
  return (
    <>
      {mustChoose ? (
        <IntegratedAccount
          options={integratedList(store.IntegratedBankList, bankCards)}
          picked={picked}
          onPick={pick}
        />
      ) : (
        <View style={styles.tabs} role="tablist">
          {(store.IsWithdrawIntegration ? bankCards.slice(0, 1) : bankCards).map((entry) => (
            <Tab
              key={entry.code}
              name={entry.name}
              isSelected={entry === current}
              onPress={() => helper.choose(entry)}
            />
          ))}
        </View>
      )}
      {mustChoose && !picked ? null : (
        <BoundAccountRow
          entry={current}
          account={accountOf(current, store)}
          history={history}
          onBind={() => helper.bind(current)}
        />
      )}
    </>
  );
}

/**
 * The line below the name is there for each tab and merely gets its colour when selected, so the
 * names don't move.
 */
function Tab({ name, isSelected, onPress }: { name: string; isSelected: boolean; onPress: () => void }) {
  return (
    <Pressable style={styles.tab} onPress={onPress} role="tab" aria-selected={isSelected}>
      <Text style={[styles.name, isSelected && styles.selected]} numberOfLines={2}>
        {name}
      </Text>
      <View style={[styles.line, isSelected && styles.underline]} />
    </Pressable>
  );
}

/**
 * Stands above `styles`, which reads it while the module loads.
 */
const ACTIVE = onPage(AppTheme.WITHDRAWAL_TYPE_ACTIVE_COLOR);

/**
 * Three tabs fill a row, and a fourth wraps to the next. A name of two lines just fits: 2 × 17, 8
 * of padding and the line of 2 make the height of 44. Shorter names sit at the bottom, on the same
 * line as the others.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  tab: {
    width: `${100 / 3}%`,
    height: 44,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 4,
  },
  name: {
    paddingBottom: 8,
    fontSize: 14,
    lineHeight: 17,
    textAlign: 'center',
    color: onPage(AppTheme.WITHDRAWAL_TYPE_INACTIVE_COLOR),
  },
  selected: { color: ACTIVE },
  line: { alignSelf: 'stretch', height: 2 },
  underline: { backgroundColor: ACTIVE },
});
