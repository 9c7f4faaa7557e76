import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onWhite } from '@/theme/ink';
import { AppPressable } from '../AppPressable';
import { BottomPanel } from './BottomPanel';

interface HeaderProps {
  title?: ReactNode;
  okText: string;
  dismissText: string;
  okStyle?: StyleProp<TextStyle>;
  dismissStyle?: StyleProp<TextStyle>;
  onDismiss?: () => void;
}

interface SheetProps<Value> extends HeaderProps {
  visible: boolean;
  /** What the sheet is called, where its title is no text. */
  label?: string;
  /** Asked when the sheet opens, and not before: the time goes on while a page is only looked at. */
  startsWith: () => Value;
  /** The wheels, for the value chosen so far. */
  wheels: (value: Value, choose: (value: Value) => void) => ReactNode;
  onOk?: (value: Value) => unknown;
  /** The choice was taken, and whatever `onOk` began is finished. */
  onDone?: () => void;
}

/** Wheels in a bottom panel, with the buttons that take or leave the choice. */
export function PickerSheet<Value>({ visible, label, ...sheet }: SheetProps<Value>) {
  const { title, onDismiss } = sheet;
  return (
    <BottomPanel visible={visible} onDismiss={onDismiss} label={typeof title === 'string' ? title : label}>
      <Choice {...sheet} />
    </BottomPanel>
  );
}

function Choice<Value>({
  startsWith,
  wheels,
  onOk,
  onDone,
  ...header
}: Omit<SheetProps<Value>, 'visible' | 'label'>) {
  const [chosen, choose] = useState(startsWith);
  const busy = useRef(false);
  const takeChoice = async () => {
    if (busy.current) return;
    busy.current = true;
    try {
      await onOk?.(chosen);
      onDone?.();
    } finally {
      busy.current = false;
    }
  };
  return (
    <>
      <Header {...header} onOk={takeChoice} />
      {wheels(chosen, choose)}
    </>
  );
}

function Header({
  title,
  okText,
  dismissText,
  okStyle,
  dismissStyle,
  onDismiss,
  onOk,
}: HeaderProps & { onOk: () => Promise<void> }) {
  return (
    <View style={styles.header}>
      <AppPressable style={[styles.button, styles.left]} onPress={onDismiss}>
        <Text style={[styles.buttonText, dismissStyle]}>{dismissText}</Text>
      </AppPressable>
      <View style={styles.middle}>
        {typeof title === 'string' ? (
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      <AppPressable style={[styles.button, styles.right]} onPress={() => void onOk()}>
        <Text style={[styles.buttonText, okStyle]}>{okText}</Text>
      </AppPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    borderBottomWidth: 1,
    borderBottomColor: '#e7e7e7',
  },
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: 8 },
  left: { paddingLeft: 30 * UIMacro.WIDTH_PERCENT },
  right: { paddingRight: 30 * UIMacro.WIDTH_PERCENT },
  buttonText: { fontSize: 18, color: onWhite(AppTheme.PRIMARY_BTN) },
  middle: { flexShrink: 1, alignItems: 'center' },
  title: { fontSize: 18, color: '#666', textAlign: 'center' },
});
