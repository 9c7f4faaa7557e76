/*
 * Loads what a member may write about, shows the form for it, checks the entries and sends them.
 * Loading starts whenever the tab becomes selected; until the first setup there is either nothing
 * to see or an offer to try again. The setup supplies the types to choose from and says whether a
 * code is needed. The answer to a sent message updates that setup for the next one.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { NoticeSiteType } from '@/api/message';
import type { Check } from '@/common/components/form/checks';
import { showSuccess } from '@/common/components/form/showSuccess';
import { useForm } from '@/common/components/form/useForm';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ListFailed } from '@/common/components/records/ListNotice';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { recordsIn, textIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { InboxButtonBar } from '../InboxButtonBar';
import { SendMessageContainer } from '../inboxContainers';
import { SendMessageForm } from './SendMessageForm';

/**
 * The tab's place in the inbox, after the notices at 0 and the enquiries at 1.
 */
const OWN_INDEX = 2;
const TITLE = { least: 4, most: 100 };
const CONTENT = { least: 10, most: 2000 };

interface Values {
  type: string;
  title: string;
  content: string;
  code: string;
}

/**
 * Both bounds are allowed: a title of 4 or 100 passes, one of 3 or 101 doesn't. Spaces count, and
 * so does each UTF-16 unit, which makes many an emoji count as 2.
 */
const isOutside = (text: string, { least, most }: typeof TITLE) => text.length < least || text.length > most;

/**
 * The order matters, because send reports only the first check that fails. An empty title would
 * fail the length check as well, so the check for emptiness has to come before it. The list is
 * built on each send, which looks the messages up at that moment.
 */
const checks = (hasCode: boolean): Check<Values>[] => [
  { fails: ({ type }) => !type, message: t('view.container.inbox.selectMessageType') },
  { fails: ({ title }) => !title, message: t('view.container.inbox.titleCannotEmpty') },
  { fails: ({ title }) => isOutside(title, TITLE), message: t('view.container.inbox.titleRule') },
  { fails: ({ content }) => !content, message: t('view.container.inbox.contentCannotEmpty') },
  { fails: ({ content }) => isOutside(content, CONTENT), message: t('view.container.inbox.contentRule') },
  { fails: ({ code }) => hasCode && !code, message: t('view.container.inbox.verificationRequired') },
];

/** Room to write to the site. */
function SendMessageView({ store }: ScreenProps<typeof SendMessageContainer, { selected: number }>) {
  const { selected, getNoticeSiteType, setAddNoticeSite } = store;
  const [setup, setSetup] = useState<NoticeSiteType>();
  const [hasFailed, setFailed] = useState(false);
  // The initialiser runs once, so both steps last as long as the view. Made on each render, they
  // would give load a new identity every time, and the effect that depends on it would load again
  // after each answer.
  const [steps] = useState(() => ({ load: createStep(), send: createStep() }));
  const hasCode = Boolean(setup?.isOpenCaptcha);
  // Cuts off the stamp: /mobile-api/code.html?t=1 leaves /mobile-api/code.html, and the code field
  // below adds a bare ?t= to it.
  const [codePath = ''] = textIn(setup?.captcha_value).split('?t=');
  const form = useForm([
    {
      name: 'type',
      kind: 'choice',
      title: t('view.local.inbox.type'),
      placeholder: t('view.local.inbox.typePlaceholder'),
      options: recordsIn(setup?.advisoryTypeList).map(({ advisoryType, advisoryName }) => ({
        value: advisoryType,
        label: advisoryName,
      })),
    },
    {
      name: 'title',
      title: t('view.local.inbox.title'),
      placeholder: t('view.local.inbox.titlePlaceholder'),
      maxLength: TITLE.most,
    },
    {
      name: 'content',
      title: t('view.local.inbox.textareaPlaceholder'),
      isLong: true,
      maxLength: CONTENT.most,
    },
    {
      name: 'code',
      kind: 'captcha',
      title: t('view.local.inbox.verificationCode'),
      placeholder: t('view.local.inbox.verificationCodePlaceholder'),
      path: `${codePath}?t=`,
      width: 110 * Math.min(UIMacro.WIDTH_PERCENT, 1),
      isShown: hasCode && codePath !== '',
    },
  ]);

  // No answer and an answer without data both count as failed. The flag is never taken back, so
  // the offer to retry stays on show until data arrives. Once there is a setup the flag no longer
  // matters, and a later failure leaves the form in place.
  const load = useCallback(async () => {
    const answer = await steps.load(getNoticeSiteType);
    if (answer?.data) setSetup(answer.data);
    else setFailed(true);
  }, [steps, getNoticeSiteType]);
  const isShown = selected === OWN_INDEX;
  // Runs again each time the member returns to this tab, so the types and the need for a code are
  // asked for anew.
  useEffect(() => {
    if (isShown) void load();
  }, [isShown, load]);

  const send = async () => {
    const { type, title, content, code } = form.values;
    const failed = checks(hasCode).find(({ fails }) => fails(form.values));
    if (failed) {
      AppToast.info(String(failed.message), 1.5);
      return;
    }
    const answer = await steps.send(() =>
      setAddNoticeSite({
        'result.advisoryType': type,
        'result.advisoryTitle': title,
        'result.advisoryContent': content,
        code: hasCode ? code : '',
      }),
    );
    // After no response or a refusal there is no answer here. Returning before the form is cleared
    // keeps the text for another try.
    if (!answer) return;
    const { msg, isOpenCaptcha, captcha_value: path } = answer.data ?? {};
    // Emptied only after a success. The code goes with the rest, so the next message gets a new
    // picture to read it from.
    form.clear('type', 'title', 'content', 'code');
    form.refreshCaptcha();
    // The types to choose from stay as they were; the answer decides whether the next message
    // needs a code. A path in the answer lacks the prefix that is added here: /code.html?t=2
    // becomes /mobile-api/code.html?t=2.
    setSetup((last) => ({
      ...last,
      isOpenCaptcha,
      // Without a picture nobody could send another message: the last path gives a new one, too.
      captcha_value: path ? `/mobile-api${path}` : last?.captcha_value,
    }));
    void showSuccess(msg || t('view.default.message.success'), 1.5);
  };

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!setup) return hasFailed ? <ListFailed onRetry={() => void load()} /> : null;
  return (
    <KeyboardScrollView contentContainerStyle={styles.page}>
      <SendMessageForm form={form} />
      <InboxButtonBar
        leftContent={t('view.local.inbox.buttonClear')}
        rightContent={t('view.local.inbox.buttonSend')}
        leftBtnStyle={{ backgroundColor: WEAK }}
        leftTxtColor={inkOn(
          WEAK,
          AppTheme.BUTTON_SEND_MESSAGE_CANCEL_FONT_BTN ?? AppTheme.BUTTON_WEAK_FONT_COLOR,
        )}
        onLeftClick={() => form.clear('type', 'title', 'content', 'code')}
        onRightClick={() => void send()}
      />
    </KeyboardScrollView>
  );
}

export const SendMessageTab = SendMessageContainer<{ selected: number }>(SendMessageView);

/**
 * May stand below the view that uses it, because the view reads it only when it renders, after the
 * whole module has run.
 */
const WEAK = AppTheme.TOO_SMALL_BTN_LEFT_COLOR ?? AppTheme.BUTTON_WEAK_BG_COLOR;

const styles = StyleSheet.create({ page: { paddingTop: 15 } });
