/*
 * Asks for the account's real name in a small dialog and hands it to its owner. It keeps only the
 * text being typed; checking the name and closing the dialog are up to onConfirm and onCancel,
 * which LoginForm takes from useLogin.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { t } from '@/core/i18n/i18n';

interface Props {
  /**
   * The result is ignored, so a promise may be returned; the dialog neither waits for it nor shows
   * how it ended.
   */
  onConfirm: (realName: string) => unknown;
  onCancel: () => void;
}

/** The site lets the member in once the account's real name is confirmed. */
export function RealNameModal({ onConfirm, onCancel }: Props) {
  // LoginForm mounts the dialog only while a name is asked for, so each new asking starts with an
  // empty field.
  const [realName, setRealName] = useState('');
  // The done key and the confirm button do the same thing. Both trim at the moment of sending, so
  // the field keeps what was typed, and blanks alone arrive as ''. Back and the cancel button both
  // lead to onCancel.
  return (
    <AppModal
      header={t('view.local.home.loginPage.verifyRealName')}
      innerStyle={styles.box}
      onBack={onCancel}
    >
      <Text style={styles.why}>{t('view.local.home.loginPage.verifyRealNameLogin')}</Text>
      <TextInput
        style={styles.input}
        value={realName}
        onChangeText={setRealName}
        autoCapitalize="none"
        autoComplete="name"
        onSubmitEditing={() => void onConfirm(realName.trim())}
        placeholder={t('view.local.home.loginPage.pleaseEnterRealName')}
        placeholderTextColor="#707070"
      />
      <View style={styles.answers}>
        <DialogButton text={t('view.local.home.loginPage.cancel')} onPress={onCancel} isRefusal />
        <DialogButton
          text={t('view.local.home.loginPage.confirm')}
          onPress={() => void onConfirm(realName.trim())}
        />
      </View>
    </AppModal>
  );
}

/**
 * A minimum height rather than a fixed one lets the box grow when the explanation runs over more
 * lines.
 */
const styles = StyleSheet.create({
  box: { minHeight: 240, backgroundColor: '#ffffff' },
  why: { padding: 16, fontSize: 14, lineHeight: 20, color: '#333333' },
  input: {
    height: 42,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 15,
    color: '#333333',
    backgroundColor: '#f3f5f8',
  },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingTop: 20,
    paddingBottom: 15,
  },
});
