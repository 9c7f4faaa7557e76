import { Pressable, type PressableProps } from 'react-native';

/** What a member touches to open a picker. It draws nothing itself: the chosen text is among its children. */
export function PickerTouchItem(props: PressableProps) {
  return <Pressable role="button" {...props} />;
}
