/*
 * Puts a form's rows on a card in a scrolling view, with the submit button and optional content
 * below. The rows and the button get the same handler, so the key that ends the last typed line
 * and a press on the button run the same code.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { KeyboardScrollView } from '../inputs/KeyboardScrollView';
import { ShadowBoxView } from '../ShadowBoxView';
import { FormRows } from './FormRows';
import { SubmitButton } from './SubmitButton';
import type { Form } from './useForm';

interface Props<Name extends string> {
  form: Form<Name>;
  submitText: string;
  /**
   * May be async. Both places that call it drop the result, so it has to deal with its own
   * failures.
   */
  onSubmit: () => unknown;
  /** Drawn below the button. */
  children?: ReactNode;
}

/** A form as most pages show it: its rows on a card, the button under it. */
export function FormPage<Name extends string>({ form, submitText, onSubmit, children }: Props<Name>) {
  return (
    <KeyboardScrollView contentContainerStyle={formStyles.page}>
      <ShadowBoxView style={formStyles.card}>
        <FormRows form={form} onSubmit={onSubmit} />
      </ShadowBoxView>
      <SubmitButton text={submitText} onPress={onSubmit} style={formStyles.submit} />
      {children}
    </KeyboardScrollView>
  );
}

/**
 * The page's padding follows the screen's width factor, 18 at a factor of 1.2, while the card's
 * stays 12.
 */
export const formStyles = StyleSheet.create({
  page: { padding: 15 * UIMacro.WIDTH_PERCENT },
  card: {
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.08,
    shadowRadius: 8,
  },
  submit: { marginTop: 30 },
});
