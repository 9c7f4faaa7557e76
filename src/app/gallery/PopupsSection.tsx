/*
 * Opens one dialog at a time from a row of buttons. A table maps each name to a function that
 * builds its dialog; the buttons set the name, the name picks the function, and closing clears it.
 * As the names go through `Openers`, each can also be opened from the address.
 */
import { type ComponentProps, useState } from 'react';
import HomePageModal from '@/features/popups/adverts/HomePageModal';
import SignPanel from '@/features/popups/dailySign/SignPanel';
import RiskWarningModal from '@/features/popups/guest/RiskWarningModal';
import UpgradeSuccessful from '@/features/popups/guest/UpgradeSuccessful';
import LanguageModal from '@/features/popups/language/LanguageModal';
import VerifyName from '@/features/popups/riskCheck/VerifyName';
import { Openers } from './Openers';

const none = () => undefined;

/**
 * Base props for the sign-in panels. `onClose` does nothing here, so each use must spread this
 * first and then give its own, or the panel could not be closed.
 */
const streak: ComponentProps<typeof SignPanel> = {
  detail: { continueSign: true, continueNum: 3, rules: '<p>1. 每天可签到一次。</p>' },
  maySign: true,
  onSign: none,
  onTotalSign: none,
  onWonSeen: none,
  onClose: none,
};

/**
 * `more` is spread last, so it can add fields or replace base ones: `days(7, { continueSign: false
 * })` keeps `rules`, sets the count to 7 and turns `continueSign` off.
 */
const days = (continueNum: number, more = {}) => ({
  ...streak,
  detail: { ...streak.detail, continueNum, ...more },
});

const texts = ['充值前请以充值页显示的收款账户为准。', '本站客服不会向您索要密码或验证码。'];
const adverts = texts.map((content, id) => ({ id, name: '安全提醒', content }));

/** What pops up over the lobby. */
export default function PopupsSection() {
  const [shown, show] = useState('');
  const close = () => show('');
  // Functions, not elements, so a dialog is built only while its name is the shown one. A new
  // entry gets its button without further changes.
  const dialogs = {
    sign: () => <SignPanel {...streak} onClose={close} />,
    signVisitor: () => <SignPanel {...streak} detail={undefined} onClose={close} />,
    signBroken: () => <SignPanel {...days(0, { maxNum: 4 })} onClose={close} />,
    signGift: () => <SignPanel {...days(31, { totalNum: 1, availableTotalGrads: [2] })} onClose={close} />,
    signed: () => <SignPanel {...days(7, { continueSign: false })} maySign={false} onClose={close} />,
    signWon: () => <SignPanel {...streak} won={{ amount: 3.88 }} onClose={close} />,
    signWonGift: () => <SignPanel {...streak} won={{ days: 30, amount: 128 }} onClose={close} />,
    adverts: () => <HomePageModal list={adverts} onClose={close} />,
    guestWarning: () => <RiskWarningModal onClose={close} />,
    upgraded: () => <UpgradeSuccessful onClose={close} />,
    language: () => <LanguageModal other="hi_IN" onClose={close} onRemain={close} />,
    riskCheck: () => (
      <VerifyName
        abnormal={{ abnormal: true, realName: true }}
        realName=""
        aCaptcha=""
        onChange={none}
        onClose={close}
        onSubmit={async () => false}
      />
    ),
  };
  // Undefined when the name has no entry, in which case `opened?.()` draws nothing.
  const opened = dialogs[shown as keyof typeof dialogs];
  const openers = Object.keys(dialogs).map((name) => [name, () => show(name)]);
  return (
    <>
      <Openers views={Object.fromEntries(openers)} />
      {opened?.()}
    </>
  );
}
