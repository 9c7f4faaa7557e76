/*
 * Lets the member choose one account out of a list: a field shows the choice, and a press on it
 * opens the picker. Whether the picker is open is kept here, while the choice belongs to the
 * caller, who gets it through `onPick` and hands it back as `picked`.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, Text } from 'react-native';
import type { BankOption } from '@/api/types';
import { PLACEHOLDER } from '@/common/components/form/formText';
import { BankPickerModal } from '@/common/components/inputs/BankPickerModal';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  options: readonly BankOption[];
  /**
   * Until there is one, the field shows its title in the placeholder's colour.
   */
  picked: BankOption | undefined;
  onPick: (option: BankOption) => void;
}

/** Where the site pays to one account alone: the choice which it is to be. */
export function IntegratedAccount({ options, picked, onPick }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Has to stay below `useState`: hooks must run in the same order at each drawing, also when the
  // list is empty at first and filled later.
  if (!options.length) return null;
  // Used for a choice and for a plain closing alike, so the keyboard goes away in both cases.
  const close = () => {
    Keyboard.dismiss();
    setOpen(false);
  };
  const title = t('view.local.deposit.bindBank.formList.selectAccount');
  return (
    <>
      <PickerTouchItem style={styles.field} onPress={() => setOpen(true)} label={title} value={picked?.text}>
        <Text style={[styles.text, !picked && styles.empty]} numberOfLines={1}>
          {picked?.text ?? title}
        </Text>
        <Image source={require('@/images/help_icon_down.webp')} style={styles.arrow} />
      </PickerTouchItem>
      {isOpen ? (
        <BankPickerModal
          data={options}
          onOk={(option) => {
            // The picker is mounted only while `isOpen`, so closing it also drops any state of its
            // own, and the next opening starts afresh.
            close();
            onPick(option);
          }}
          onClose={close}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  text: { flex: 1, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  empty: { color: PLACEHOLDER },
  arrow: { width: 10, height: 10 },
});
