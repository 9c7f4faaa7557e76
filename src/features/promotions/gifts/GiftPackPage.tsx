/*
 * Lets a member exchange an activation code for a gift, or take one of the packs that the server
 * lists. Both ways run through take, which makes the claim, puts the outcome into result for the
 * dialog and loads the list again when the number left may have changed. The code field is local
 * state and is emptied only once a gift was granted. The list has its own loading and failure
 * display, so the code field stays usable while the list is missing.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { buttonFill } from '@/common/components/buttonFill';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { InputBox } from '@/common/components/inputs/InputBox';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { TitledPage } from '@/common/components/TitledPage';
import { claim } from '@/common/tools/claim';
import { formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { PromotionContainer } from '../promotionContainers';
import { type ClaimResult, ResultDialog } from '../ResultDialog';
import { GiftPackRow } from './GiftPackRow';

/**
 * Both claims are read through this one shape. The amount may be missing, and the dialog then gets
 * none.
 */
type GiftAnswer = ApiEnvelope<{ money?: Amount }>;

/** Gifts for whoever has an activation code, and those that the site has ready for its members. */
function GiftPackView({ store }: ScreenProps<typeof PromotionContainer>) {
  // Holds the list with its loading state. Its reload is also what take calls after a claim.
  const gifts = useAnswer(store.getGift);
  const [code, setCode] = useState('');
  const [result, setResult] = useState<ClaimResult>();

  /** Resolves to whether the gift is the member's. */
  async function take(call: () => Promise<GiftAnswer | undefined>): Promise<boolean> {
    // Codes and packs claim under the same name, giftPack. An answer comes back only when the gift
    // was granted; a refusal goes to the dialog through tellRefusal, with the server's message.
    const answer = await claim('giftPack', call, {
      tellRefusal: ({ message }) => setResult({ isGranted: false, content: message }),
      // With a refusal the outcome is known, so it is handed back and the list stays as it is.
      // Without one nobody knows whether the gift was taken, so the list is loaded again to show
      // what is left, and the claim is not repeated.
      onFailed: (refusal) => refusal || void gifts.reload(),
    });
    // Covers refusals and lost answers alike. False makes exchange keep the typed code.
    if (!answer) return false;
    const money = answer.data?.money;
    // The server's own message comes first and the translated one fills in when it is empty. An
    // amount of '88' is shown as 88.00, while a missing amount stays undefined instead of being
    // formatted.
    setResult({
      isGranted: true,
      content: answer.message || t('view.local.rebate.getSuccess'),
      money: money ? formatMoney(money) : undefined,
    });
    // Not awaited, so the dialog and the emptying of the field don't wait for the list.
    void gifts.reload();
    return true;
  }

  // Serves both the submit button and the keyboard's submit key. It returns its promise to the
  // button, while the keyboard handler discards it.
  async function exchange() {
    const isGranted = await take(() => store.setExchangeActivityGift({ 'result.code': code }));
    // A refused code such as WHALF stays in the field, so the member can correct a letter instead
    // of typing it all again.
    if (isGranted) setCode('');
  }

  // Gives an empty list while there is no data, so the heading and the rows below are left out
  // together.
  const packs = recordsIn(gifts.data?.VActivityGiftConfig);
  const codeLabel = t('view.local.promotion.giftPackExchange.enterActivationCode');
  return (
    <TitledPage title={t('view.local.promotion.giftPackExchange.giftPackExchange')}>
      <KeyboardScrollView contentContainerStyle={styles.page}>
        <Text style={styles.caption} role="heading">
          {t('view.local.promotion.giftPackExchange.activationCodeExchange')}
        </Text>
        <ShadowBoxView style={styles.field}>
          <InputBox
            isRegister
            transparent
            inputBoxStyle={styles.fieldBox}
            itemStyle={styles.text}
            textInputMultiline={false}
            autoCorrect={false}
            placeholder={codeLabel}
            aria-label={codeLabel}
            value={code}
            onChange={setCode}
            onSubmitEditing={() => void exchange()}
          >
            {code ? (
              <AppPressable
                style={styles.clear}
                onPress={() => setCode('')}
                aria-label={t('view.local.inbox.buttonClear')}
              >
                <Image source={require('@/images/button-clear.webp')} style={styles.clearIcon} />
              </AppPressable>
            ) : null}
          </InputBox>
        </ShadowBoxView>
        <SubmitButton text={t('view.local.promotion.submit')} onPress={exchange} style={styles.submit} />
        {gifts.data ? null : <AnswerPhase answer={gifts} />}
        {packs.length ? (
          <>
            <Text style={[styles.caption, styles.next]} role="heading">
              {t('view.local.promotion.giftPackExchange.giftPackExchange')}
            </Text>
            {packs.map((pack) => (
              <GiftPackRow
                key={pack.id}
                pack={pack}
                onTake={() =>
                  void take(() =>
                    store.setApplyActivityGift({ 'result.activityGiftConfigId': String(pack.id) }),
                  )
                }
              />
            ))}
          </>
        ) : null}
      </KeyboardScrollView>
      {result ? <ResultDialog result={result} onClose={() => setResult(undefined)} /> : null}
    </TitledPage>
  );
}

/**
 * The container supplies the store, with the three gift calls that the view uses.
 */
export default PromotionContainer(GiftPackView);

/**
 * The clear button is 44 by 50 around an icon of 18, so it can be pressed over the full height of
 * the field.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 15 },
  caption: { marginBottom: 10, fontSize: 15, fontWeight: 'bold', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  next: { marginTop: 28 },
  field: {
    height: 50,
    paddingLeft: 14,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowOpacity: 0.1,
    shadowRadius: 6,
  },
  fieldBox: { height: 50, paddingTop: 0 },
  text: { textAlign: 'left', fontSize: 15 },
  clear: { width: 44, height: 50, alignItems: 'center', justifyContent: 'center' },
  clearIcon: { width: 18, height: 18 },
  submit: {
    height: 44,
    marginTop: 16,
    ...buttonFill,
  },
});
