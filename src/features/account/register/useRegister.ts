/*
 * Holds the register page's state and drives a submission: puzzle first, then validation, then the
 * registration service, and last the move to another page. A social account can take the place of
 * the name and passwords, which changes the rows shown, the checks made and the sign-in used. The
 * puzzle component reports through the `captcha` callbacks, and those start the submission again
 * once it is solved.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useForm } from '@/common/components/form/useForm';
import type { ScreenProps } from '@/containers/createContainer';
import { paramsOf } from '@/core/navigation/convertHistory';
import { replaceByLogin } from '@/core/navigation/entrance';
import { openShell } from '@/core/navigation/openShell';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import type { RegisterContainer } from '@/features/account/accountContainers';
import type { CaptchaStatus } from '../captcha/puzzle';
import { LoginService } from '../login/LoginService';
import type { SignInEnd } from '../signIn';
import type { SocialAccount } from '../social/providers';
import type { RegisterFormSetup } from './describeForm';
import { enterLobby } from './enterLobby';
import { RegisterService } from './RegisterService';
import { registerFields } from './registerFields';
import { sendPhoneCode } from './sendPhoneCode';
import { validateForm } from './validateForm';

export type RegisterStore = ScreenProps<typeof RegisterContainer>['store'];

/** What a social account stands in for. */
const SIGN_IN_FIELDS = ['username', 'password', 'confirmPassword'];

/** What the register form knows and does. */
export function useRegister(store: RegisterStore, setup: RegisterFormSetup) {
  const { socialLoginData, showAble } = paramsOf(store.history, 'register');
  const [social, setSocial] = useState<SocialAccount | undefined>(socialLoginData);
  const [isBusy, setBusy] = useState(false);
  const [showsPuzzle, setShowsPuzzle] = useState(false);
  // A ref and not state, so a submission started right after the puzzle reports reads the new
  // status without waiting for a render.
  const puzzle = useRef<CaptchaStatus>({ status: '', randomKey: '' });

  // With a social account the three sign-in fields are neither shown nor required; the same test
  // filters the rows and the required names.
  const isAsked = (name: string) => !social || !SIGN_IN_FIELDS.includes(name);
  const fields = registerFields(setup, (phone, areaCode) => sendPhoneCode(store, phone, areaCode));
  const form = useForm(fields.filter(({ name }) => isAsked(name)));

  /** Whoever comes in leaves this page; whom the site holds up leaves it for the one where that can be settled. */
  const follow = async (end: SignInEnd) => {
    // The remaining kinds, `unbound` among them, leave the member on this page.
    if (end.kind === 'in') await enterLobby(showAble);
    if (end.kind === 'risk') openShell({ shouldLogin: false });
    if (end.kind === 'held' || end.kind === 'takeOver') replaceByLogin(store.history);
  };

  const submit = async () => {
    Keyboard.dismiss();
    void playMusic('normal');
    const { status, randomKey } = puzzle.current;
    // No puzzle solved yet: show it and stop here. `setCallbackSubmit` calls `submit` again, which
    // then gets past this point.
    if (!status) {
      setShowsPuzzle(true);
      return;
    }
    const { params, requiredJson } = setup.data;
    const { username, password } = form.values;
    // The social account is spread last, so its values win over what the form holds under the same
    // names.
    const values = { ...form.values, phoneAreaCode: form.areaCode, ...social };
    // Checks go by the longer list, which includes derived names such as `confirmPassword`,
    // whereas the body sent below carries the site's own list.
    const body = validateForm(setup.data, setup.requiredJson.filter(isAsked), values, params?.timezone);
    if (!body) return;
    setBusy(true);
    try {
      const end = await RegisterService.submitFn(store, {
        body: { ...body, randomKey, requiredJson: JSON.stringify(requiredJson) },
        isGuest: Boolean(store.guestPlayer),
        attempt: social ?? { username, password },
        onCaptcha: form.refreshCaptcha,
      });
      // Nothing comes back when nobody was registered, and the filled form then stays for another
      // try.
      if (end) await follow(end);
    } finally {
      setBusy(false);
    }
  };

  /** An account that a member has bound signs that member in; any other is registered with the form. */
  const takeAccount = async (account: SocialAccount) => {
    // Set before the sign-in is tried, so an unbound account is already in place when the member
    // goes on to fill in the rest.
    setSocial(account);
    const end = await LoginService.submit({ ...account, keepPwd: false }, {});
    await follow(end);
    if (end.kind === 'unbound' && end.message) AppToast.info(end.message);
  };

  return {
    form,
    isSocial: social !== undefined,
    takeAccount,
    isBusy,
    submit,
    captcha: {
      type: 'register',
      showModal: showsPuzzle,
      setShowModal: setShowsPuzzle,
      onGetStatus: (status: CaptchaStatus) => {
        puzzle.current = status;
      },
      setCallbackSubmit: (again: boolean) => {
        if (again) void submit();
      },
    },
  };
}
