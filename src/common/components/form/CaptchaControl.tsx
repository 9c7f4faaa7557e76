/*
 * Joins a text field for the code with its picture, and a press on the picture asks the form for a
 * new one.
 */
import { AppPressable } from '../AppPressable';
import { CaptchaImage } from './CaptchaImage';
import type { ControlProps } from './FieldControl';
import type { CaptchaField } from './formFields';
import { TextControl } from './TextControl';

export function CaptchaControl(control: ControlProps<CaptchaField>) {
  const { field, form } = control;
  // At 26 high, the picture can be pressed over 44, with 9 more on each side.
  const { title, width = 77 } = field;
  return (
    <>
      <TextControl {...control} />
      <AppPressable onPress={form.refreshCaptcha} hitSlop={9} aria-label={title}>
        <CaptchaImage uri={form.captchaUri ?? ''} style={{ width, height: 26 }} />
      </AppPressable>
    </>
  );
}
