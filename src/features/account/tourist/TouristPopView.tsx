import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { openRegister } from '@/core/navigation/entrance';
import { UIMacro } from '@/core/screenMetrics';

interface Props {
  content: string;
  leftTitle: string;
  rightTitle: string;
  onClose: () => void;
  /** Laid over the text of the right button. */
  fontStyle?: StyleProp<TextStyle>;
}

/** Tells a guest what only members may do, with the way to become one. */
export default function TouristPopView({ content, leftTitle, rightTitle, onClose, fontStyle }: Props) {
  const upgrade = () => {
    onClose();
    openRegister();
  };
  return (
    <View style={styles.panel}>
      <Text style={styles.text}>{content}</Text>
      <View style={styles.buttons}>
        <DialogButton text={leftTitle} onPress={onClose} isRefusal style={styles.button} />
        <DialogButton text={rightTitle} onPress={upgrade} style={styles.button} textStyle={fontStyle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 24,
    padding: 20 * UIMacro.WIDTH_PERCENT,
    backgroundColor: '#ffffff',
    borderBottomLeftRadius: 10 * UIMacro.WIDTH_PERCENT,
    borderBottomRightRadius: 10 * UIMacro.WIDTH_PERCENT,
  },
  text: { fontSize: 15, lineHeight: 23, textAlign: 'left', color: '#333333' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: undefined },
});
