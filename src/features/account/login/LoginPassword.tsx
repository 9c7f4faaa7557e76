import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus, Image, StyleSheet } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useKeepsLock } from '@/common/components/form/useKeepsLock';
import { PasswordInput } from '@/common/components/inputs/PasswordInput';
import { t } from '@/core/i18n/i18n';
import { isAutofilled } from '@/platform/autofill';
import { inputProps } from './LoginField';
import { FAINT_INK } from './loginInk';

interface Props {
  password: string;
  /** By the app or the browser: whoever is here may not know it. */
  isFilledIn: boolean;
  onType: (password: string, isFilledIn: boolean) => void;
  onSubmit?: () => void;
}

/**
 * The password's field and its eye. What was filled in can be sent, but neither read nor changed: it would open the
 * member's gesture lock. Whoever comes to the field finds it empty, and what was there is back when they leave it so.
 */
export function LoginPassword({ password, onType, onSubmit, ...given }: Props) {
  const isFilledIn = useKeepsLock() && given.isFilledIn;
  const [showPwd, setShowPwd] = useState(false);
  const [isAway, setAway] = useState(false);
  const isByBrowser = useRef(false);
  /** How long the field's text is to be. Fast fingers are ahead of it: what was taken away may come in once more. */
  const length = useRef(0);

  // Whoever comes back to what the member had typed needn't be the member.
  const takeForFilledIn = useEffectEvent((state: AppStateStatus) => {
    if (state !== 'background' || !password) return;
    length.current = 0;
    onType(password, true);
  });
  useEffect(() => {
    const sight = AppState.addEventListener('change', takeForFilledIn);
    return () => sight.remove();
  }, []);

  const change = (text: string) => {
    // A browser fills in while somebody is at the field, and they have to see that it did.
    if (isByBrowser.current) setAway(false);
    const isEmptied = isFilledIn && !isAway && !isByBrowser.current;
    if (isEmptied) length.current = 0;
    onType(isEmptied ? '' : text, isByBrowser.current);
  };
  return (
    <>
      <PasswordInput
        {...inputProps}
        autoComplete="current-password"
        onSubmitEditing={onSubmit}
        password={isFilledIn && isAway ? '' : password}
        onFocus={({ target }) => {
          if (isAutofilled(target)) onType(password, true);
          if (isFilledIn) length.current = 0;
          setAway(true);
        }}
        onBlur={() => setAway(false)}
        onChange={({ target, nativeEvent: { text } }) => {
          isByBrowser.current = isAutofilled(target, text.length - length.current);
          length.current = text.length;
        }}
        onInputChange={change}
        showPwd={showPwd && !isFilledIn}
        placeholder={t('view.local.home.loginPage.pleaseEnterYourPassword')}
      />
      {isFilledIn ? null : (
        <AppPressable
          onPress={() => setShowPwd(!showPwd)}
          hitSlop={14}
          role="switch"
          aria-checked={showPwd}
          aria-label={t('view.local.home.loginPage.password')}
        >
          <Image source={showPwd ? open : closed} style={styles.eye} tintColor={FAINT_INK} />
        </AppPressable>
      )}
    </>
  );
}

const open = require('@/images/login/password_display.webp');
const closed = require('@/images/login/password_hide.webp');

const styles = StyleSheet.create({ eye: { width: 17, height: 17 } });
