import { Pressable } from 'react-native';
import { CaptchaImage } from './CaptchaImage';
import type { ControlProps } from './FieldControl';
import type { CaptchaField } from './formFields';
import { TextControl } from './TextControl';

export function CaptchaControl({ field, form }: ControlProps<CaptchaField>) {
  const { width = 77 } = field;
  return (
    <>
      <TextControl field={field} form={form} />
      <Pressable onPress={form.refreshCaptcha} role="button" aria-label={field.title}>
        <CaptchaImage uri={form.captchaUri ?? ''} style={{ width, height: 26 }} />
      </Pressable>
    </>
  );
}
