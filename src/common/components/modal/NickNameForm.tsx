/*
 * Lets a member type a name for the live rooms and save it. The text lives in local state, and the
 * button and the keyboard's done key run the same save, which leaves the checks and the request to
 * saveNickname. After a success the form closes, a success box stands for a moment, and only then
 * does the callback get the name. After a failure the form stays open with the text still in it.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';
import { DialogButton } from './DialogButton';
import { SuccessModal } from './SuccessModal';
import { saveNickname } from './saveNickname';

const { WIDTH_PERCENT } = UIMacro;
/**
 * Milliseconds between the success box and the callback.
 */
const SAVED_FOR = 1000;
const FIELD = '#f5f5f5';

interface Props {
  nickNameCallback?: (nickname: string) => void;
  onModalClose: () => void;
}

export function NickNameForm({ nickNameCallback, onModalClose }: Props) {
  const [nickname, setNickname] = useState('');
  // Works with the name of the render it was started from, so typing during the request doesn't
  // change what the callback gets.
  const save = async () => {
    if (!(await saveNickname(nickname))) return;
    onModalClose();
    const removeSuccess = SuccessModal();
    // The form is gone by now. The timer isn't tied to it, so the box is still removed and the
    // caller still told.
    setTimeout(() => {
      removeSuccess();
      nickNameCallback?.(nickname);
    }, SAVED_FOR);
  };
  return (
    <View style={styles.form}>
      <TextInput
        style={styles.field}
        value={nickname}
        onChangeText={setNickname}
        placeholder="请输入2至8位暱称"
        placeholderTextColor={readable(AppTheme.SUB_FONT_COLOR, FIELD)}
        returnKeyType="done"
        autoCapitalize="none"
        autoComplete="off"
        onSubmitEditing={() => void save()}
      />
      <Text style={styles.note}>請先设定一个专属于您的暱称后，即可在直播间内尽情畅聊!</Text>
      <View style={styles.warning}>
        <Image source={require('@/images/common_img_notice.webp')} style={styles.icon} />
        <Text style={styles.warningText}>提醒您，保存后即无法修改</Text>
      </View>
      <DialogButton text="保存" onPress={() => void save()} fill={HEADER_FILL} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, justifyContent: 'center', padding: 20 * WIDTH_PERCENT, backgroundColor: '#fff' },
  field: {
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 15,
    color: '#333',
    backgroundColor: FIELD,
  },
  note: { marginTop: 12, fontSize: 13, lineHeight: 19, color: '#666' },
  warning: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  icon: { width: 14, height: 14, marginRight: 6 },
  warningText: { fontSize: 13, color: '#b25b00' },
  button: { width: '100%', marginTop: 16 },
});
