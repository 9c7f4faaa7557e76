import { type ReactNode, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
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
  /** What is chosen when the sheet opens. */
  value: Value;
  /** The wheels, for the value chosen so far. */
  wheels: (value: Value, choose: (value: Value) => void) => ReactNode;
  onOk?: (value: Value) => unknown;
  /** The choice was taken, and whatever `onOk` began is finished. */
  onDone?: () => void;
}

/** Wheels in a bottom panel, with the buttons that take or leave the choice. */
export function PickerSheet<Value>({ visible, ...sheet }: SheetProps<Value>) {
  return (
    <BottomPanel visible={visible} onDismiss={sheet.onDismiss}>
      <Choice {...sheet} />
    </BottomPanel>
  );
}

function Choice<Value>({ value, wheels, onOk, onDone, ...header }: Omit<SheetProps<Value>, 'visible'>) {
  const [chosen, choose] = useState(value);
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
  const button =
    (side: ViewStyle) =>
    ({ pressed }: { pressed: boolean }) => [styles.button, side, pressed && styles.pressed];
  return (
    <View style={styles.header}>
      <Pressable style={button(styles.left)} onPress={onDismiss} role="button">
        <Text style={[styles.buttonText, dismissStyle]}>{dismissText}</Text>
      </Pressable>
      <View style={styles.middle}>
        {typeof title === 'string' ? (
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      <Pressable style={button(styles.right)} onPress={() => void onOk()} role="button">
        <Text style={[styles.buttonText, okStyle]}>{okText}</Text>
      </Pressable>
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
  pressed: { opacity: 0.6 },
  // The panel is white in every theme; a pale theme colour needs a darker shade there.
  buttonText: { fontSize: 18, color: readable(AppTheme.PRIMARY_BTN, '#ffffff') },
  middle: { flexShrink: 1, alignItems: 'center' },
  title: { fontSize: 18, color: '#666', textAlign: 'center' },
});
