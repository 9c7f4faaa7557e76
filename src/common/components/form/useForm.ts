import { useState } from 'react';
import { cleaned, type FormField } from './formFields';

/** A form's state and the ways to change it; the rows are drawn from it and keep nothing themselves. */
export interface Form<Name extends string = string> {
  /** The fields that show now. */
  fields: readonly FormField[];
  /** By field name; "" for what is still empty. Fields that don't show keep theirs. */
  values: Readonly<Record<Name, string>>;
  /** The area code of the form's phone number: the chosen one, else the first; "" when there are none. */
  areaCode: string;
  /** Where the captcha's picture is, if one shows. */
  captchaUri: string | undefined;
  set(name: Name, text: string): void;
  setAreaCode(code: string): void;
  /** Empties these fields; without names all of them, and a captcha that was called waits again. */
  clear(...names: Name[]): void;
  /** Shows the captcha that waits, from the address that the server has named, if it has. */
  showCaptcha(uri?: string): void;
  /** Loads another picture. */
  refreshCaptcha(): void;
}

interface State {
  typed: Partial<Record<string, string>>;
  areaCode?: string;
  captcha: { isCalled: boolean; uri?: string; stamp: number };
}

const fresh = () => ({ stamp: Date.now() });

/** See FormRows for how a screen uses it. The fields may differ from one drawing to the next; the values stay. */
export function useForm<const Fields extends readonly FormField[]>(
  table: Fields,
  start: Partial<Record<Fields[number]['name'], string>> = {},
): Form<Fields[number]['name']> {
  type Name = Fields[number]['name'];
  const [{ typed, areaCode, captcha }, setState] = useState<State>(() => ({
    typed: start,
    captcha: { isCalled: false, ...fresh() },
  }));
  const change = (part: (state: State) => Partial<State>) =>
    setState((state) => ({ ...state, ...part(state) }));

  const values = Object.fromEntries(
    table.map(({ name, fixed }) => [name, fixed || (typed[name] ?? '')]),
  ) as Record<Name, string>;
  const fields = table.filter((field) => {
    const { isShown = true } = field;
    const waits = field.kind === 'captcha' && field.isWaiting && !captcha.isCalled;
    return !waits && (typeof isShown === 'function' ? isShown(values) : isShown);
  });
  const picture = fields.find((field) => field.kind === 'captcha');
  const phone = table.find((field) => field.kind === 'phone' && field.areaCodes?.length);

  return {
    fields,
    values,
    areaCode: areaCode ?? ((phone?.kind === 'phone' && phone.areaCodes?.[0]?.phoneAreaCode) || ''),
    captchaUri: picture && (captcha.uri ?? `${picture.path}${captcha.stamp}`),
    set(name, text) {
      const field = table.find((one) => one.name === name);
      change((state) => ({ typed: { ...state.typed, [name]: field ? cleaned(field, text) : text } }));
    },
    setAreaCode: (code) => change(() => ({ areaCode: code })),
    clear: (...names) =>
      change((state) =>
        names.length
          ? { typed: { ...state.typed, ...Object.fromEntries(names.map((name) => [name, ''])) } }
          : { typed: start, captcha: { isCalled: false, ...fresh() } },
      ),
    showCaptcha: (uri) => change(() => ({ captcha: { isCalled: true, uri, ...fresh() } })),
    refreshCaptcha: () => change((state) => ({ captcha: { isCalled: state.captcha.isCalled, ...fresh() } })),
  };
}
