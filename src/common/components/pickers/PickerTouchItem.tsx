import type { ComponentProps } from 'react';
import { AppPressable } from '../AppPressable';

export interface PickerTouchItemProps extends ComponentProps<typeof AppPressable> {
  /** What is chosen here. */
  label?: string;
  /** What stands in it: what was chosen, or the hint. */
  value?: string;
}

const nameOf = (label?: string, value?: string) =>
  label && value && value !== label ? `${label} ${value}` : label;

/** What a member touches to open a picker. It draws nothing itself: the chosen text is among its children. */
export function PickerTouchItem({ label, value, ...props }: PickerTouchItemProps) {
  return <AppPressable aria-label={nameOf(label, value)} {...props} />;
}
