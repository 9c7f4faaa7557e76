import { Pressable, type PressableProps } from 'react-native';

export interface PickerTouchItemProps extends PressableProps {
  /** What is chosen here. */
  label?: string;
  /** What was chosen, if anything. */
  value?: string;
}

/** What a member touches to open a picker. It draws nothing itself: the chosen text is among its children. */
export function PickerTouchItem({ label, value, ...props }: PickerTouchItemProps) {
  return <Pressable role="button" aria-label={label && value ? `${label} ${value}` : label} {...props} />;
}
