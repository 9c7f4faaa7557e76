/*
 * Shows a picture and the words for a saved change in a dialog. The frame is given no handler for
 * closing or going back, so the caller has to end it with the returned remover, as NickNameForm
 * does after a second.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';

const { WIDTH_PERCENT } = UIMacro;

/** Says that something was saved, until the result is called. */
export function SuccessModal(): () => void {
  return openDialog(() => (
    <ModalFrame label="保存成功" innerStyle={styles.box}>
      <View style={styles.body}>
        <Image source={require('@/images/common_img_success.webp')} style={styles.picture} />
        <Text style={styles.text}>保存成功</Text>
      </View>
    </ModalFrame>
  ));
}

/**
 * The box itself is transparent; the white and the rounded lower corners come from the body.
 */
const styles = StyleSheet.create({
  box: { height: 198 * WIDTH_PERCENT, overflow: 'hidden', backgroundColor: 'transparent' },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: '#fff',
  },
  picture: { width: 68, height: 68 },
  text: { marginTop: 16, fontSize: 16, color: '#333' },
});
