import { BankControl } from './BankControl';
import { CaptchaControl } from './CaptchaControl';
import { ChoiceControl } from './ChoiceControl';
import { DateControl } from './DateControl';
import type { FormField } from './formFields';
import { HiddenControl } from './HiddenControl';
import { PhoneControl } from './PhoneControl';
import { SmsControl } from './SmsControl';
import { TextControl } from './TextControl';
import type { Form } from './useForm';

export interface ControlProps<Field extends FormField = FormField> {
  field: Field;
  form: Form;
}

/** What stands beside or below a field's title. */
export function FieldControl({ field, form }: ControlProps) {
  switch (field.kind) {
    case 'hidden':
      return <HiddenControl field={field} form={form} />;
    case 'phone':
      return <PhoneControl field={field} form={form} />;
    case 'sms':
      return <SmsControl field={field} form={form} />;
    case 'captcha':
      return <CaptchaControl field={field} form={form} />;
    case 'choice':
      return <ChoiceControl field={field} form={form} />;
    case 'bank':
      return <BankControl field={field} form={form} />;
    case 'date':
      return <DateControl field={field} form={form} />;
    default:
      return <TextControl field={field} form={form} />;
  }
}
