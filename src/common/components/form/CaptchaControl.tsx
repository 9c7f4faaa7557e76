import { Pressable } from 'react-native';
import { RemoteImage } from '../RemoteImage';
import type { ControlProps } from './FieldControl';
import type { CaptchaField } from './formFields';
import { TextControl } from './TextControl';

export function CaptchaControl({ field, form }: ControlProps<CaptchaField>) {
  return (
    <>
      <TextControl field={field} form={form} />
      <Pressable onPress={form.refreshCaptcha} role="button" aria-label={field.title}>
        <RemoteImage uri={form.captchaUri} style={{ width: field.width ?? 77, height: 26 }} />
      </Pressable>
    </>
  );
}
