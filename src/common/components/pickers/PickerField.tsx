import { cloneElement, type ReactElement, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { PickerSheet } from './PickerSheet';

type Opener = ReactElement<{
  onPress?: ((event: GestureResponderEvent) => void) | null;
  label?: string;
  'aria-label'?: string;
}>;

export interface PickerFieldProps {
  /** What the member touches to open the picker; usually a `PickerTouchItem`. */
  children?: Opener;
  /** Set by an owner that opens and closes the picker itself. */
  visible?: boolean;
  onVisibleChange?: (visible: boolean) => void;
  onDismiss?: () => void;
}

type Props<Value> = PickerFieldProps &
  Omit<Parameters<typeof PickerSheet<Value>>[0], 'visible' | 'onDone' | 'onDismiss'>;

/** A picker with the field that opens it. */
export function PickerField<Value>({
  children,
  visible,
  onVisibleChange,
  onDismiss,
  ...sheet
}: Props<Value>) {
  const [isOpen, setOpen] = useState(false);
  const show = (next: boolean) => {
    setOpen(next);
    onVisibleChange?.(next);
  };
  return (
    <>
      {children &&
        cloneElement(children, {
          onPress: (event) => {
            children.props.onPress?.(event);
            show(true);
          },
        })}
      <PickerSheet
        label={children?.props.label ?? children?.props['aria-label']}
        {...sheet}
        visible={visible ?? isOpen}
        onDismiss={() => {
          onDismiss?.();
          show(false);
        }}
        onDone={() => show(false)}
      />
    </>
  );
}
