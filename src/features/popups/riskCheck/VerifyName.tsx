/*
 * Draws the form in which a member proves an identity with a picture code and, if the record asks
 * for it, a real name. Both texts belong to the parent and return as props after each onChange;
 * only the address of the code picture is kept here. The confirm button and the keyboard's submit
 * key both run confirm, which waits for the parent's verdict before it decides whether to replace
 * the picture.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import type { AbnormalLoginRecord } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { CaptchaImage } from '@/common/components/form/CaptchaImage';
import { withoutBlanks } from '@/common/components/form/formFields';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { lowerCorners } from '../popupLook';

interface Props {
  abnormal: AbnormalLoginRecord;
  /**
   * The text typed so far; abnormal.realName, by contrast, only says whether to ask for it.
   */
  realName: string;
  aCaptcha: string;
  /**
   * The field names are the keys of the parent's state, hence 'captcha' here although the prop is
   * called aCaptcha.
   */
  onChange: (field: 'realName' | 'captcha', text: string) => void;
  onClose: () => void;
  /** Resolves to whether it takes another code to try again. */
  onSubmit: () => Promise<boolean>;
}

/**
 * The time makes each address differ from the one before, so the picture is requested again and
 * not taken from a cache. Two calls within the same millisecond would give the same address.
 */
const newCode = () => `/mobile-api/captcha/code.html?t=${Date.now()}`;

/** Asks whoever signs in from an unusual place or device to prove to be the member. */
export default function VerifyName({ abnormal, realName, aCaptcha, onChange, onClose, onSubmit }: Props) {
  // The function itself is passed, not its result, so the first address is made once on mount and
  // typing does not change the picture.
  const [codeUri, setCodeUri] = useState(newCode);
  // False from onSubmit means that the typed code may stay: something was missing, the site was
  // not asked, or the member is in. True brings a new picture and empties the code, since the old
  // text belongs to the old picture. The real name is left as typed.
  const confirm = async () => {
    Keyboard.dismiss();
    if (!(await onSubmit())) return;
    setCodeUri(newCode());
    onChange('captcha', '');
  };
  // Blanks go before the code is cut to four characters: '12 345' becomes '12345' and then '1234',
  // whereas cutting first would leave only '123'. With keyboardShouldPersistTaps set to "handled",
  // a tap on the picture works at once while the keyboard is open. The two buttons stand outside
  // the scroll view and so do not scroll away with the fields.
  return (
    <AppModal
      header={t('view.local.common.verifyName.headerTxt')}
      closeIcon
      onClose={onClose}
      innerStyle={styles.box}
    >
      <View style={styles.panel}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text style={styles.hint}>{t('view.local.common.verifyName.hint')}</Text>
          {abnormal.realName ? (
            <View>
              <Text style={styles.label}>{t('view.local.common.verifyName.name')}</Text>
              <View style={styles.row}>
                <TextInput
                  style={styles.field}
                  value={realName}
                  onChangeText={(text) => onChange('realName', text)}
                  autoCapitalize="words"
                  autoComplete="name"
                  aria-label={t('view.local.common.verifyName.name')}
                  placeholder={t('view.local.common.verifyName.placeholderName')}
                  placeholderTextColor="#707070"
                />
              </View>
            </View>
          ) : null}
          <View>
            <View style={styles.above}>
              <Text style={styles.label}>{t('view.local.common.verifyName.captcha')}</Text>
              <AppPressable
                onPress={() => setCodeUri(newCode())}
                hitSlop={9}
                aria-label={t('view.local.common.verifyName.captcha')}
              >
                <CaptchaImage uri={codeUri} style={styles.code} />
              </AppPressable>
            </View>
            <View style={styles.row}>
              <TextInput
                style={styles.field}
                value={aCaptcha}
                onChangeText={(text) => onChange('captcha', withoutBlanks(text).slice(0, 4))}
                onSubmitEditing={() => void confirm()}
                autoComplete="off"
                aria-label={t('view.local.common.verifyName.captcha')}
                autoCapitalize="none"
                autoCorrect={false}
                placeholder={t('view.local.common.verifyName.placeholderCaptcha')}
                placeholderTextColor="#707070"
              />
            </View>
          </View>
          <Text style={styles.notice}>{t('view.local.common.verifyName.notice')}</Text>
        </ScrollView>
        <View style={styles.answers}>
          <DialogButton text={t('view.local.common.cancel')} onPress={onClose} isRefusal />
          <DialogButton text={t('view.local.common.confirm')} onPress={() => void confirm()} />
        </View>
      </View>
    </AppModal>
  );
}

/**
 * The panel may shrink within the 92% limit, which makes the fields scroll on a low screen. The
 * field's font follows the width factor downwards only: 0.9 gives 12.6, while 1.2 still gives 14.
 */
const styles = StyleSheet.create({
  box: { maxHeight: '92%', overflow: 'hidden' },
  panel: { flexShrink: 1, backgroundColor: '#fff', ...lowerCorners },
  content: { padding: 16, gap: 12 },
  hint: { fontSize: 14, lineHeight: 20, color: '#333' },
  row: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: '#f3f5f8',
  },
  // Beside the field, the picture would leave no room for its hint.
  above: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  label: { marginBottom: 6, fontSize: 13, color: '#666' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 42,
    fontSize: 14 * Math.min(UIMacro.WIDTH_PERCENT, 1),
    color: '#333',
  },
  code: { width: 70, height: 26, marginBottom: 5, borderRadius: 3, backgroundColor: '#e4e8ee' },
  notice: { fontSize: 12, lineHeight: 18, color: '#707070' },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingBottom: 15,
  },
});
