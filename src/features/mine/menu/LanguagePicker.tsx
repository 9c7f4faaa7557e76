/*
 * Lets the member pick a language from a wheel, each with its icon and label. The caller owns the
 * visibility, so both ways out, confirming and dismissing, report through onClose. A confirmed
 * choice is then passed to changeLanguage together with the controller.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SiteLanguage } from '@/api/types';
import { WheelPicker } from '@/common/components/pickers/WheelPicker';
import { RemoteImage } from '@/common/components/RemoteImage';
import { changeLanguage } from '@/common/tools/changeLanguage';
import { useMineController } from '../MineContext';

interface Props {
  visible: boolean;
  /** The languages on offer. */
  languages: readonly SiteLanguage[];
  /** The one in use. */
  current: SiteLanguage;
  /**
   * The picker does not hide itself: the caller has to turn visible off here.
   */
  onClose: () => void;
}

export function LanguagePicker({ visible, languages, current, onClose }: Props) {
  const store = useMineController();
  // Closes first, so the wheel does not wait for the change of language, whose promise is not
  // awaited.
  const choose = (value: string) => {
    onClose();
    // Confirming the language already in use only closes the picker.
    if (value !== current.value) void changeLanguage(value, store);
  };
  return (
    <WheelPicker
      visible={visible}
      label={current.label}
      dataSource={languages}
      value={current.value}
      renderItem={({ label, icon }, _index, isSelected) => (
        <View style={[styles.row, !isSelected && styles.faint]}>
          <RemoteImage uri={icon} style={styles.icon} resizeMode="contain" placeholder={false} />
          <Text style={styles.label}>{label}</Text>
        </View>
      )}
      onOk={choose}
      onDismiss={onClose}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  faint: { opacity: 0.6 },
  icon: { width: 24, height: 24 },
  label: { fontSize: 16, color: '#333333' },
});
