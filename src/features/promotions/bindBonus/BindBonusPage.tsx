/*
 * Lists the bonuses for binding a phone or a payout account and leads the member through binding
 * and claiming. `stateOf` decides for each offer what its row shows and what a press does. The
 * offers come from the server and are asked for again after a claim, after the phone dialog closes
 * and when the payout account changes. Enlarged picture, phone dialog and claim result are
 * separate states, each drawn over the list while it is set.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { BindBonusConf } from '@/api/activity';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LongPage } from '@/common/components/longPage/LongPage';
import { AppModal } from '@/common/components/modal/AppModal';
import { RemoteImage } from '@/common/components/RemoteImage';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { TitledPage } from '@/common/components/TitledPage';
import { claim } from '@/common/tools/claim';
import type { ScreenProps } from '@/containers/createContainer';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { useAppSelector } from '@/store/hooks';
import { PromotionContainer } from '../promotionContainers';
import { type ClaimResult, ResultDialog } from '../ResultDialog';
import { BindBonusRow } from './BindBonusRow';
import { BindPhoneDialog } from './BindPhoneDialog';
import { hasPayoutAccount, rewardOf, stateOf } from './bindOffers';

/** A bonus for whoever binds a phone number, and one for an account that money can be paid out to. */
function BindBonusView({ store }: ScreenProps<typeof PromotionContainer>) {
  const { user, history, getBindSendTaskDetail, setBindJackpotApply, bindJackpotPhoneApply } = store;
  const currencySign = useAppSelector(({ config }) => config.currencySign);
  const answer = useAnswer(getBindSendTaskDetail);
  const { reload } = answer;
  const [isBindingPhone, setBindingPhone] = useState(false);
  const [picture, setPicture] = useState<BindBonusConf>();
  const [result, setResult] = useState<ClaimResult>();

  // The account is bound in the security centre, on a page of its own.
  const canBePaid = hasPayoutAccount(user);
  // Holds the value of the previous run, so that the effect can tell a real change from a mere
  // rerun.
  const couldBePaid = useRef(canBePaid);
  // On the first run both values are equal and nothing is reloaded, as `useAnswer` already asks.
  // When an account is bound later, false turns to true and the offers are fetched once more.
  useEffect(() => {
    if (couldBePaid.current !== canBePaid) void reload();
    couldBePaid.current = canBePaid;
  }, [canBePaid, reload]);

  const offers = recordsIn(answer.data?.activityBindBonusConfs);

  async function claimBonus(type: BindBonusConf['type']) {
    // Each kind has its own call; everything but 'phone' goes to the payout account's.
    const call = type === 'phone' ? bindJackpotPhoneApply : setBindJackpotApply;
    // A refusal opens the result dialog with the server's message. The reload on failure brings
    // the rows back in line with the server, also when no answer came.
    const granted = await claim('bindBonus', () => call(), {
      tellRefusal: ({ message }) => setResult({ isGranted: false, content: message }),
      onFailed: () => void reload(),
    });
    if (!granted) return;
    // The amount is looked up in the offers from before the reload, the ones the member pressed
    // on.
    setResult({
      isGranted: true,
      content: t('view.local.promotion.bindJackpotApply.congratulationsObtain'),
      money: rewardOf(offers, type, currencySign),
    });
    void reload();
  }

  // The state goes before the type: a member who doesn't qualify only reads why, and a bonus that
  // is ready is claimed. Only then does the type matter: a phone is bound in a dialog here, a bank
  // account in the security centre.
  function act(offer: BindBonusConf) {
    const state = stateOf(offer, user);
    if (state === 'notQualified') AppToast.error(offer.onlyContraintsMsg ?? '');
    else if (state === 'receive') void claimBonus(offer.type);
    else if (offer.type === 'phone') setBindingPhone(true);
    else if (offer.type === 'bank') history.push('securityCenter');
  }

  // Reloads however the dialog was closed, since the phone may have been bound in it.
  // `useCallback` keeps the function the same for as long as `reload` is.
  const closePhone = useCallback(() => {
    setBindingPhone(false);
    void reload();
  }, [reload]);

  // The notice for an empty list is reached only with data, so it means that the server has no
  // offers, not that they are still loading. Type and name together form the key, as a type alone
  // could occur twice.
  const drawOffers = () =>
    offers.length ? (
      <LongPage>
        {offers.map((offer) => (
          <BindBonusRow
            key={`${offer.type} ${offer.name}`}
            offer={offer}
            state={stateOf(offer, user)}
            onPress={() => act(offer)}
            onPicture={() => setPicture(offer)}
          />
        ))}
      </LongPage>
    ) : (
      <ListEmpty text={t('view.local.promotion.promotions.noPreferential')} />
    );

  // `AnswerPhase` stands in for the list for as long as there is no data.
  return (
    <TitledPage title={t('view.local.promotion.bindJackpotApply.bindJackpotApply')}>
      {answer.data ? drawOffers() : <AnswerPhase answer={answer} />}
      {isBindingPhone ? <BindPhoneDialog readOffers={getBindSendTaskDetail} onClose={closePhone} /> : null}
      {picture ? (
        <AppModal
          label={picture.name}
          closeIcon
          closeOnMask
          onClose={() => setPicture(undefined)}
          innerStyle={styles.pictureBox}
        >
          <RemoteImage uri={picture.url} style={styles.picture} />
          <Text style={styles.pictureName}>{picture.name}</Text>
        </AppModal>
      ) : null}
      {result ? <ResultDialog result={result} onClose={() => setResult(undefined)} /> : null}
    </TitledPage>
  );
}

export default PromotionContainer(BindBonusView);

/**
 * Worked out once, when the module loads. A screen 390 wide gives a box of 370 and a picture 207.2
 * high.
 */
const WIDTH = UIMacro.SCREEN_WIDTH - 20;

const styles = StyleSheet.create({
  pictureBox: { width: WIDTH, overflow: 'hidden', backgroundColor: '#fff' },
  picture: { width: '100%', height: 0.56 * WIDTH },
  pictureName: { padding: 14, fontSize: 15, textAlign: 'center', color: '#333' },
});
