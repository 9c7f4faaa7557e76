import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppPressable } from '../AppPressable';
import { NoDataHint } from '../empty/NoDataHint';
import { AppModal } from '../modal/AppModal';
import { SimpleList } from '../SimpleList';

const { HEIGHT_PERCENT } = UIMacro;

interface Bank {
  text: string;
  value: string;
}

interface Props<Entry extends Bank> {
  data: readonly Entry[];
  onOk: (entry: Entry) => void;
  onClose: (open: false) => void;
}

const plain = (text: string) => text.replace(/\s/g, '').toUpperCase();

/** Lets the member find a bank by its name, for as long as it is mounted. */
export function BankPickerModal<Entry extends Bank>({ data, onOk, onClose }: Props<Entry>) {
  const [search, setSearch] = useState('');
  const found = data.filter(({ text }) => plain(text).includes(plain(search)));
  return (
    <AppModal
      header={t('view.local.securityCenter.selectBank')}
      closeIcon
      innerStyle={styles.panel}
      onClose={() => onClose(false)}
    >
      <View style={styles.bar}>
        <View style={styles.field}>
          <TextInput
            style={styles.input}
            value={search}
            onChangeText={setSearch}
            placeholder={t('view.local.securityCenter.pleaseBankName')}
            placeholderTextColor="#707070"
            autoCorrect={false}
            autoComplete="off"
            aria-label={t('view.local.securityCenter.pleaseBankName')}
          />
          {search ? (
            <AppPressable
              onPress={() => setSearch('')}
              hitSlop={13}
              aria-label={t('view.local.common.cancel')}
            >
              <Image source={require('@/images/button-clear.webp')} style={styles.clear} />
            </AppPressable>
          ) : null}
        </View>
      </View>
      {found.length ? (
        <SimpleList
          data={found}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <AppPressable style={styles.row} onPress={() => onOk(item)}>
              <Text style={styles.name} numberOfLines={1}>
                {item.text}
              </Text>
            </AppPressable>
          )}
        />
      ) : (
        <NoDataHint />
      )}
    </AppModal>
  );
}

const LINE = { borderBottomWidth: 1, borderBottomColor: '#E6E6E6' };

const styles = StyleSheet.create({
  panel: { height: 500 * HEIGHT_PERCENT, overflow: 'hidden', backgroundColor: '#fff' },
  bar: {
    height: 74 * HEIGHT_PERCENT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: '#fff',
    ...LINE,
  },
  field: {
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#F5F5F5',
  },
  input: { flex: 1, height: '100%', padding: 0, fontSize: 12, color: '#333' },
  clear: { width: 18, height: 18 },
  row: { height: 56 * HEIGHT_PERCENT, justifyContent: 'center', paddingHorizontal: 24, ...LINE },
  name: { fontSize: 14, color: '#333' },
});
