/*
 * Draws a password input with an optional strength icon and an optional eye that shows the text.
 * The shared props come from `inputProps`, but the value and its change handler are taken out and
 * passed under the names that PasswordInput uses. After a detected autofill, and while
 * `useKeepsLock` holds, the text stays hidden and the eye is not drawn.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { isAutofilled } from '@/platform/autofill';
import { AppPressable } from '../AppPressable';
import { PasswordInput } from '../inputs/PasswordInput';
import type { ControlProps } from './FieldControl';
import type { HiddenField } from './formFields';
import { passwordStrength } from './passwordStrength';
import { inputProps } from './TextControl';
import { useHintSize } from './useHintSize';
import { useKeepsLock } from './useKeepsLock';

/**
 * The keys are the ratings of `passwordStrength`. Its "" has no icon, so the rating is tested
 * before the lookup.
 */
const icons = {
  weak: require('@/images/security/password_weak.webp'),
  center: require('@/images/security/password_medium.webp'),
  strong: require('@/images/security/password_strong.webp'),
};

export function HiddenControl(control: ControlProps<HiddenField>) {
  const { field } = control;
  const [isOpen, setOpen] = useState(false);
  /** By a password manager: whoever is here may not know it. It can be changed, and brought back, so the eye is gone for good. */
  const [wasFilledIn, setFilledIn] = useState(false);
  // The hook stands first on purpose: behind `wasFilledIn &&` it would be skipped in some renders,
  // and React needs the same hooks in the same order each time.
  const isFilledIn = useKeepsLock() && wasFilledIn;
  const { value, onChangeText, ...shared } = inputProps(control);
  const { onLayout, hintStyle } = useHintSize(shared.placeholder, value);
  const strength = field.isRated && passwordStrength(value ?? '');
  return (
    <>
      <PasswordInput
        {...shared}
        onLayout={onLayout}
        style={[shared.style, hintStyle]}
        autoComplete={field.autoComplete}
        password={value ?? ''}
        showPwd={isOpen && !isFilledIn}
        onChange={({ target, nativeEvent: { text } }) => {
          // `value` is still the one of the last render, so the difference is how much this event
          // added: 12 when an empty field becomes 12 characters long, negative when text was
          // deleted.
          if (isAutofilled(target, text.length - (value ?? '').length)) setFilledIn(true);
        }}
        onInputChange={onChangeText}
      />
      {strength ? <Image source={icons[strength]} style={{ width: 15, height: 18 }} /> : null}
      {field.hasEye && !isFilledIn ? (
        <AppPressable
          onPress={() => setOpen(!isOpen)}
          hitSlop={13}
          role="switch"
          aria-checked={isOpen}
          aria-label={field.title}
        >
          <Image
            source={
              isOpen ? require('@/images/pass_word_eic.webp') : require('@/images/pass_word_eiccole.webp')
            }
            style={{ width: 18, height: 18 }}
          />
        </AppPressable>
      ) : null}
    </>
  );
}
