/*
 * Lays out a message to the site in a card: rows for its type and title, a box of several lines
 * for the content, then the row for the code. The caller owns the form's state. FormRows gets
 * narrowed copies of the form, while the box reads and sets the content itself.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { FormRows } from '@/common/components/form/FormRows';
import { formText, PLACEHOLDER } from '@/common/components/form/formText';
import type { Form } from '@/common/components/form/useForm';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

/** The rows of a message to the site, with a box for what it says. */
export function SendMessageForm({ form }: { form: Form<'type' | 'title' | 'content' | 'code'> }) {
  // Leaves only the named fields and shares everything else with the form. The rows follow the
  // order of form.fields, not that of the names. Neither call names content, or it would be drawn
  // twice.
  const rows = (...names: string[]) => ({
    ...form,
    fields: form.fields.filter(({ name }) => names.includes(name)),
  });
  // Without such a field the box still works, but has no placeholder, label or length limit.
  const content = form.fields.find(({ name }) => name === 'content');
  return (
    <ShadowBoxView style={styles.card}>
      <FormRows form={rows('type', 'title')} />
      <View style={styles.box}>
        <TextInput
          multiline
          style={styles.input}
          placeholder={content?.title}
          placeholderTextColor={PLACEHOLDER}
          aria-label={content?.title}
          maxLength={content?.maxLength}
          value={form.values.content}
          onChangeText={(text) => form.set('content', text)}
        />
      </View>
      <FormRows form={rows('code')} />
    </ShadowBoxView>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    paddingHorizontal: 12,
    paddingBottom: 6,
    borderRadius: 8,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.08,
    shadowRadius: 8,
  },
  box: {
    height: 169 * UIMacro.WIDTH_PERCENT,
    marginVertical: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: AppTheme.LINE_COLOR,
    backgroundColor: AppTheme.MENU_COLOR,
  },
  input: {
    flex: 1,
    padding: 10,
    lineHeight: 20,
    textAlignVertical: 'top',
    ...formText,
  },
});
