import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { FieldControl } from './FieldControl';
import { FieldTitle } from './FieldTitle';
import type { FormField } from './formFields';
import type { Form } from './useForm';

interface Props<Name extends string> {
  form: Form<Name>;
  /** Every title above its input instead of before it. */
  titlesAbove?: boolean;
  /** Runs at the key that ends the last line typed, too. */
  onSubmit?: () => unknown;
}

const isTyped = ({ kind, fixed, isReadOnly }: FormField) =>
  !fixed && !isReadOnly && kind !== 'choice' && kind !== 'bank' && kind !== 'date';

/**
 * The rows of a form. A screen describes its form as a table and draws it:
 *
 *   const form = useForm([
 *     { name: 'username', title: t('…') },
 *     { name: 'password', kind: 'hidden', title: t('…'), maxLength: 20 },
 *     { name: 'code', kind: 'captcha', title: t('…'), path: '/mobile-api/captcha/code.html?' },
 *   ]);
 *   const submit = async () => {
 *     if (!passes(checks, form.values)) return;      // says what is wrong
 *     await step(() => send(form.values), { onRefused: form.refreshCaptcha });
 *   };
 *   <FormRows form={form} onSubmit={submit} />         // the rows alone, on a card of the screen's own
 *   <FormPage form={form} submitText={t('…')} onSubmit={submit} />   // card, button and scrolling with them
 *
 * What each kind of field can do stands in formFields, what a form can do in useForm.
 */
export function FormRows<Name extends string>({ form, titlesAbove = false, onSubmit }: Props<Name>) {
  const { fields } = form;
  const last = [...fields].findLast(isTyped);
  const hasLine = (field: FormField, index: number) =>
    titlesAbove ? field.kind !== 'captcha' : index < fields.length - 1;
  return fields.map((field, index) => {
    const isAbove = titlesAbove || field.titleAbove;
    return (
      <View
        key={field.name}
        style={[isAbove ? styles.tall : styles.row, hasLine(field, index) && styles.line]}
      >
        <FieldTitle text={field.title} isRequired={field.isRequired} isAbove={isAbove} />
        <View style={[styles.control, isAbove && field.isRequired !== undefined && styles.underText]}>
          <FieldControl
            field={field}
            form={form}
            onEnter={onSubmit && field === last ? () => void onSubmit() : undefined}
          />
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'stretch' },
  tall: { paddingTop: 10 },
  line: { borderBottomWidth: 1, borderBottomColor: AppTheme.LINE_COLOR },
  // The star's room: the input begins where the title's text does.
  underText: { paddingLeft: 9 },
  control: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
