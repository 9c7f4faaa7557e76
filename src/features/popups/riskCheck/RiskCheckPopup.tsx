/*
 * Repeats a held-back sign-in with the proof the member types. The store's abnormal record decides
 * whether the pop-up asks for its turn, and also supplies the token. What is typed lives here and
 * not in the panel, so submit can read it and close can wipe it. A new risk answer puts a fresh
 * record into the store for the next try; submit does not close the pop-up itself but leaves that
 * to the loginSuccess event.
 */
import { useState } from 'react';
import { FirstUse } from '@/common/components/FirstUse';
import { showSuccess } from '@/common/components/form/showSuccess';
import { CacheTool } from '@/core/cache/CacheTool';
import { createStep } from '@/core/createStep';
import { credentials } from '@/core/credentials';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { type SignInEnd, signIn } from '@/features/account/signIn';
import { closeAbnormalFn, openAbnormal } from '@/store/actions/userActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useAppEvent } from '../useAppEvent';
import { usePopup } from '../usePopup';

const loadPanel = () => import('./VerifyName');
const nothingTyped = { realName: '', captcha: '' };
const step = createStep();

/** The lobby looks for it as soon as it knows of the member. It goes with the next sweep. */
const markArrival = () => void CacheTool.set('fromLogin', true, 1);

/**
 * A sign-in that succeeded, or one without an answer, has no words here and gives undefined.
 */
function wordsFor(end: SignInEnd): string | undefined {
  if (end.kind === 'risk') return end.message;
  if (end.kind === 'refused') return end.answer.message;
  return end.kind === 'noRecord' ? t('view.container.account.login.connectionTimeout') : undefined;
}

/** Shows while the site holds a sign-in back until the member has proved who it is. */
export function RiskCheckPopup() {
  const abnormal = useAppSelector(({ user }) => user.abnormal);
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState(nothingTyped);

  // The attempt holds a password, so it is dropped together with the typed text and the record,
  // whichever way the pop-up ends.
  const close = () => {
    credentials.refused = undefined;
    setTyped(nothingTyped);
    dispatch(closeAbnormalFn());
  };
  // Whoever is in, by this road or another, has nothing to prove; whoever has left neither.
  useAppEvent('loginSuccess', close);
  useAppEvent('rn_login_out', close);

  const submit = async () => {
    const realName = typed.realName.trim();
    // A name of blanks only is trimmed to '' and counts as missing, but only where the record asks
    // for a name. With everything filled in, this is false.
    const missing =
      abnormal.realName && !realName
        ? t('view.container.account.login.pleaseEnterRealName')
        : !typed.captcha && t('view.container.account.login.pleaseEnterVerificationCode');
    if (missing) {
      AppToast.error(missing);
      return false;
    }
    const proof = { realName, aCaptcha: typed.captcha, token: abnormal.token };
    // Stays false if step never runs ask. No code has been used then, and the panel may keep it.
    let isAsked = false;
    const ask = async () => {
      isAsked = true;
      // Without a refused attempt the remembered credentials are used, and they stay remembered.
      const attempt = credentials.refused ?? { ...(await credentials.remembered()), keepPwd: true };
      const end = await signIn(attempt, { fields: proof, onAccepted: markArrival });
      // The next try needs the newest token.
      if (end.kind === 'risk') dispatch(openAbnormal(end.record));
      return end.kind !== 'noAnswer' && { isIn: end.kind === 'in', message: wordsFor(end) };
    };
    const answer = await step(ask, { accepts: ({ isIn }) => isIn });
    if (answer) void showSuccess(t('view.container.account.login.loginSuccessful'), 1);
    // True tells the panel to fetch another code: the site was asked and the member is still not
    // in.
    return isAsked && !answer;
  };

  const isShown = usePopup('riskCheck', Boolean(abnormal.abnormal));
  if (!isShown) return null;
  const onChange = (field: keyof typeof nothingTyped, text: string) =>
    setTyped((last) => ({ ...last, [field]: text }));
  return (
    <FirstUse
      load={loadPanel}
      props={{
        abnormal,
        realName: typed.realName,
        aCaptcha: typed.captcha,
        onChange,
        onClose: close,
        onSubmit: submit,
      }}
    />
  );
}
