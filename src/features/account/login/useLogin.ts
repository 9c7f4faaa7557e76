/*
 * Holds the state of the sign-in form and carries each attempt from the press of a button to its
 * outcome. On mount it asks the site how sign-in is set up and fills in what the device remembers.
 * An attempt goes through submit to LoginService, and follow turns the way it ended into the next
 * step: arriving, asking for the real name, another puzzle, registration or the lobby. A solved
 * puzzle starts submit again by itself, through isPassed. Guests and the answer to the name
 * question have paths of their own, which meet the others in arrive.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials, type KeptSignIn } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { openRegister } from '@/core/navigation/entrance';
import { openShell } from '@/core/navigation/openShell';
import type { DrawerParams } from '@/core/navigation/routes';
import { AppToast } from '@/core/overlay/AppToast';
import type { CaptchaStatus } from '../captcha/puzzle';
import type { NameCheck, SignInEnd } from '../signIn';
import type { SocialAccount } from '../social/providers';
import type { LoginStore } from './Login';
import { LoginService } from './LoginService';

/**
 * The time in the query makes each address a new one, so the image is fetched again instead of
 * being taken from a cache.
 */
const newCode = () => `/mobile-api/captcha/code.html?t=${Date.now()}`;
/**
 * isFilledIn tells a password that came from the device from one typed by hand.
 */
const nothingTyped = { username: '', password: '', isFilledIn: false, captcha: '' };
/**
 * Milliseconds that arrive waits before it closes the sign-in.
 */
const AFTER_SUCCESS = 200;

/**
 * Functions and not texts, so that each is looked up in the language in use when the message is
 * shown.
 */
const missing = {
  username: () => t('view.container.account.login.pleaseEnterUserName'),
  password: () => t('view.container.account.login.pleaseEnterYourPassword'),
  captcha: () => t('view.container.account.login.pleaseEnterVerificationCode'),
};
type Field = keyof typeof missing;

/** What the sign-in form knows and does. */
export function useLogin(store: LoginStore) {
  const [typed, setTyped] = useState(nothingTyped);
  const [keepPwd, setKeepPwd] = useState(false);
  /** Where the picture of the code is, while the site asks for one. */
  const [codeUri, setCodeUri] = useState<string>();
  const [puzzle, setPuzzle] = useState<{ type: 'login' | 'importPlayer'; isOpen: boolean }>({
    type: 'login',
    isOpen: false,
  });
  const [puzzleStatus, setPuzzleStatus] = useState<CaptchaStatus>({ status: 'close', randomKey: '' });
  const [isPassed, setPassed] = useState(false);
  /** The question for the real name. The form may hold somebody else's name by then. */
  const [held, setHeld] = useState<{ check: NameCheck; by: KeptSignIn }>();
  const [busy, setBusy] = useState(false);
  // A ref, because arrive has to read the present value after its waits; a state would give it the
  // value of the render it began in.
  const isHere = useRef(true);
  const isDialog = store.type === 'modal';

  // The password is left out because a change to it must also settle isFilledIn, which
  // typePassword does.
  const type = (field: Exclude<Field, 'password'>, text: string) =>
    setTyped((last) => ({ ...last, [field]: text }));

  const typePassword = (password: string, isFilledIn = false) =>
    setTyped((last) => ({ ...last, password, isFilledIn }));

  // Without an answer from the site nothing is filled in, not even what the device remembers.
  const begin = useEffectEvent(async () => {
    const answer = await store.getLoginInit();
    if (!answer) return;
    if (answer.data?.isOpenCaptcha) setCodeUri(newCode());
    const { username, password } = await credentials.remembered();
    // What the member has typed meanwhile stays.
    setTyped((last) =>
      last.username || last.password ? last : { ...last, username, password, isFilledIn: Boolean(password) },
    );
    if (password) setKeepPwd(true);
  });
  useEffect(() => {
    isHere.current = true;
    void begin();
    return () => {
      isHere.current = false;
    };
  }, []);

  /** Whoever comes in leaves this page; a dialog that a screen asked for leaves the member on that screen. */
  const arrive = async (params: DrawerParams, staysPut = false) => {
    await new Promise((done) => setTimeout(done, AFTER_SUCCESS));
    // Read after the wait, to notice a member who has left meanwhile, but before the event, whose
    // listeners may take this page away themselves.
    const isStillHere = isHere.current;
    appEvents.emit('homePageType', { type: 'closeLogin' });
    // The lobby looks for it as soon as it shows; the next sweep takes it away.
    await CacheTool.set('fromLogin', true, 1);
    if (isStillHere && !staysPut) openShell({ shouldLogin: false, ...params });
  };

  // Without a social account openRegister gets undefined, and so opens as a plain registration.
  const register = (socialLoginData?: SocialAccount, initMessage?: string) => {
    store.onClose?.();
    openRegister(socialLoginData && { socialLoginData, initMessage });
  };

  // Every end but takeOver closes the puzzle and sets its type back to login, so a later attempt
  // doesn't start with the puzzle for importing a player.
  const follow = async (end: SignInEnd, staysPut: boolean, account?: SocialAccount) => {
    if (end.kind === 'in') await arrive({}, staysPut);
    if (end.kind === 'held') setHeld(end);
    // Each refusal of this kind wants a puzzle of its own: the last one is spent.
    const isTakeOver = end.kind === 'takeOver';
    // Awaited before the puzzle opens, so that it doesn't show the spent one.
    if (isTakeOver) await store.captchaInit({ type: 'importPlayer' });
    setPuzzle({ type: isTakeOver ? 'importPlayer' : 'login', isOpen: isTakeOver });
    if (end.kind === 'unbound') register(account, end.message);
    // A refusal either brings a new picture or takes the code field away, as the site's answer
    // says.
    if (end.kind === 'refused') setCodeUri(end.answer.isOpenCaptcha ? newCode() : undefined);
    // The lobby asks for the proof, and only while nothing lies over it.
    if (end.kind === 'risk') {
      if (isDialog) store.onClose?.();
      else openShell({ shouldLogin: false });
    }
  };

  const submit = async (account?: SocialAccount) => {
    Keyboard.dismiss();
    if (!account) {
      // An empty status means that a puzzle is still to be solved. It comes before the look at the
      // fields, which are checked when the solved puzzle submits again.
      if (puzzleStatus.status === '') return setPuzzle({ ...puzzle, isOpen: true });
      const needed: Field[] = codeUri ? ['username', 'password', 'captcha'] : ['username', 'password'];
      // The order of the list decides what is told: with both name and password empty, the message
      // is about the name.
      const empty = needed.find((field) => !typed[field]);
      if (empty) return AppToast.error(missing[empty]());
    }
    const { captcha, username, password } = typed;
    const { randomKey } = puzzleStatus;
    // Taken before the request, so that follow goes by how the dialog was opened and not by what
    // the sign-in changes.
    const staysPut = isDialog && store.user.isShowLogin;
    setBusy(true);
    try {
      const attempt = { ...(account ?? { username, password }), keepPwd };
      const end = await LoginService.submit(attempt, account ? { randomKey } : { captcha, randomKey });
      await follow(end, staysPut, account);
    } finally {
      // Reached after a failure too, else the form would stay locked. After a success it also
      // covers the wait in arrive.
      setBusy(false);
    }
  };

  // An effect event sees the fields and the randomKey of the latest render, which the solved
  // puzzle has just set.
  const submitAgain = useEffectEvent(() => submit());
  useEffect(() => {
    if (!isPassed) return;
    // Reset at once, so that the next solved puzzle changes the value again and sets off another
    // submit. The extra run this causes ends at the check above.
    setPassed(false);
    void submitAgain();
  }, [isPassed]);

  const enterAsGuest = async () => {
    Keyboard.dismiss();
    setBusy(true);
    try {
      // No staysPut is passed, so a guest goes on to the shell even from a dialog.
      if (await LoginService.touristSubmit()) await arrive({ showRiskWarning: true });
      // The device has forgotten the password by now. Left in the form, it would open the account without the lock.
      else typePassword('');
    } finally {
      setBusy(false);
    }
  };

  const confirmName = async (realName: string) => {
    Keyboard.dismiss();
    if (!realName) return AppToast.error(t('view.container.account.login.pleaseEnterRealName'));
    if (!held) return;
    const { check, by } = held;
    const staysPut = isDialog && store.user.isShowLogin;
    const end = await LoginService.actualNameSubmit(
      () => store.setVerifyRealNameForApp({ ...check, 'result.realName': realName }),
      by,
    );
    // A refusal can carry a new token. It replaces the one in the held check, and the next try at
    // the name sends it. If the question was cancelled during the request, held stays undefined.
    const token = end.kind === 'refused' && end.token;
    if (token) setHeld((last) => last && { ...last, check: { ...last.check, 'lm.token': token } });
    // After any other end the question stays open for another try.
    if (end.kind !== 'in') return;
    setHeld(undefined);
    await arrive({}, staysPut);
  };

  const cancelName = () => {
    Keyboard.dismiss();
    setHeld(undefined);
    // Giving up the name leads back to the form, whose next attempt needs a captcha set up anew.
    void store.captchaInit();
  };

  return {
    typed,
    type,
    typePassword,
    keepPwd,
    setKeepPwd,
    codeUri,
    refreshCode: () => setCodeUri(newCode()),
    captcha: {
      type: puzzle.type,
      showModal: puzzle.isOpen,
      // Changes isOpen alone, so closing a takeover puzzle keeps its type.
      setShowModal: (isOpen: boolean) => setPuzzle((last) => ({ ...last, isOpen })),
      onGetStatus: setPuzzleStatus,
      setCallbackSubmit: setPassed,
    },
    busy,
    submit,
    register,
    enterAsGuest,
    isNameAsked: held !== undefined,
    confirmName,
    cancelName,
  };
}
