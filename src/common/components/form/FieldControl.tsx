/*
 * Chooses the control that draws a field by the field's kind and hands it the form and the Enter
 * handler unchanged. It keeps no state: the controls read and write their values through the form.
 */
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
  /** For the form's last field: the key that ends a line sends the form. */
  onEnter?: () => void;
}

/** What stands beside or below a field's title. */
export function FieldControl({ field, ...rest }: ControlProps) {
  // The field is passed apart from the rest because each case narrows it to the type that its
  // control takes; spread with the other props it would stay the whole union.
  switch (field.kind) {
    case 'hidden':
      return <HiddenControl field={field} {...rest} />;
    case 'phone':
      return <PhoneControl field={field} {...rest} />;
    case 'sms':
      return <SmsControl field={field} {...rest} />;
    case 'captcha':
      return <CaptchaControl field={field} {...rest} />;
    case 'choice':
      return <ChoiceControl field={field} {...rest} />;
    case 'bank':
      return <BankControl field={field} {...rest} />;
    case 'date':
      return <DateControl field={field} {...rest} />;
    // Fields without a kind, "text" and "digits" end here. A kind added to FormField does too,
    // without a type error, until it has a case of its own.
    default:
      return <TextControl field={field} {...rest} />;
  }
}
