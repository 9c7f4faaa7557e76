/*
 * Draws a phone number input with an area code before it where the field has one. A bound code
 * stands there as plain text; otherwise a list of codes gives a button that opens a wheel, and the
 * choice goes to the form's `areaCode`. The number is typed in TextControl and kept under the
 * field's name, apart from the area code.
 */
import { useState } from 'react';
import { Image, Keyboard, StyleSheet, Text, View } from 'react-native';
import type { AreaCode } from '@/api/types';
import { PickerTouchItem } from '../pickers/PickerTouchItem';
import { WheelPicker } from '../pickers/WheelPicker';
import { RemoteImage } from '../RemoteImage';
import { styles as chosen } from './ChosenText';
import type { ControlProps } from './FieldControl';
import type { PhoneField } from './formFields';
import { formText } from './formText';
import { TextControl } from './TextControl';

/**
 * The picture is named after an entry's `code`, not its `phoneAreaCode`.
 */
function Flag({ code }: { code: string }) {
  return (
    <RemoteImage
      uri={`/ftl/resource/lm/common/images/area/${code}.png`}
      style={styles.flag}
      resizeMode="contain"
    />
  );
}

export function PhoneControl(control: ControlProps<PhoneField>) {
  const { field, form } = control;
  const { areaCodes = [], boundAreaCode, fixed } = field;
  // Without a matching entry the area code stands alone, so a bound code needs `areaCodes` as well
  // to get its flag. The key makes React mount a new image when another entry is chosen, instead
  // of reusing the old one with its state.
  const flagOf = (areaCode: string) => {
    const entry = areaCodes.find(({ phoneAreaCode }) => phoneAreaCode === areaCode);
    return entry && <Flag key={entry.code} code={entry.code} />;
  };
  // A bound code wins over the list. Without one, a fixed number or an empty list leaves only the
  // input.
  return (
    <>
      {boundAreaCode ? (
        <View style={styles.area}>
          {flagOf(boundAreaCode)}
          <Text style={styles.code}>{boundAreaCode}</Text>
        </View>
      ) : areaCodes.length && !fixed ? (
        <AreaCodeButton
          label={field.title}
          codes={areaCodes}
          value={form.areaCode}
          onChoose={form.setAreaCode}
        >
          {flagOf(form.areaCode)}
        </AreaCodeButton>
      ) : null}
      <TextControl {...control} />
    </>
  );
}

interface ButtonProps {
  label: string;
  codes: readonly AreaCode[];
  /**
   * The chosen `phoneAreaCode`. The entries are given to the wheel with theirs as `value`, so the
   * two can be matched.
   */
  value: string;
  onChoose: (code: string) => void;
  children: React.ReactNode;
}

/**
 * Holds only whether the wheel is open. The chosen code comes in through `value` and a new one
 * leaves through `onChoose`, so the form stays the one place that keeps it.
 */
function AreaCodeButton({ label, codes, value, onChoose, children }: ButtonProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerTouchItem
        label={label}
        value={value}
        style={styles.area}
        onPress={() => {
          // The wheel doesn't need the keyboard, which would otherwise stay up from an input that
          // has the focus.
          Keyboard.dismiss();
          setOpen(true);
        }}
      >
        {children}
        <Text style={styles.code}>{value}</Text>
        <Image source={require('@/images/help_icon_down.webp')} style={chosen.arrow} />
      </PickerTouchItem>
      <WheelPicker
        label={label}
        visible={isOpen}
        dataSource={codes.map((entry) => ({ ...entry, value: entry.phoneAreaCode }))}
        value={value}
        renderItem={({ code, name, phoneAreaCode }, _index, isSelected) => (
          <View style={[styles.choice, !isSelected && styles.faint]}>
            <Flag code={code} />
            <Text style={styles.country} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.country}>{phoneAreaCode}</Text>
          </View>
        )}
        onOk={onChoose}
        onDismiss={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  area: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  flag: { width: 20, height: 14 },
  code: formText,
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  faint: { opacity: 0.6 },
  country: { fontSize: 16, color: '#333' },
});
