/*
 * Shows the game purse and the diamond purse side by side and moves an amount from the first to
 * the second. A press checks the text, then sends it through a step, which sorts the answers into
 * accepted and refused. A success loads the balances again and empties the form, and so does an
 * unknown outcome, whereas a refusal or a risk warning keeps what was entered. The game balance
 * comes from the fund controller, the diamond balance from the user passed in.
 */
import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, TextInput, View } from 'react-native';
import type { LiveAnswer } from '@/api/liveStream';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { LiveStreamContainer } from '@/containers/liveContainers';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { unknownMove } from '@/store/outcome';
import type { UserRecord } from '@/store/slices/user';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { HEADER_FILL, HEADER_INK, onPage } from '@/theme/ink';
import { useFundController } from './FundContext';
import { card, fundLook } from './fundLook';
import { faultOf, plainText } from './transferAmount';

const QUICK = [100, 200, 500, 1000];
/**
 * The purses and the quick buttons share this format, so 500 is shown as 500.00, the name by which
 * the tests find that button.
 */
const unsigned = (amount?: Amount) => formatMoney(amount, undefined, undefined, false);

function Purse({ image, label, amount }: { image: ImageSourcePropType; label: string; amount?: Amount }) {
  return (
    <View style={styles.purse}>
      <View style={styles.disc}>
        <Image source={image} style={styles.picture} />
      </View>
      <Text style={styles.label}>{label}</Text>
      <SumText style={styles.amount}>{unsigned(amount)}</SumText>
    </View>
  );
}

/**
 * The user given by the parent arrives inside store, next to liveUserTransfer. Only its
 * liveBalance is needed here.
 */
type Props = ScreenProps<typeof LiveStreamContainer, { user: Pick<UserRecord, 'liveBalance'> }>;

/** Buys diamonds with money of the game wallet. */
function TransferView({ store: { user, liveUserTransfer } }: Props) {
  // Two users are in play: member is the fund page's and holds walletBalance, while user holds
  // liveBalance.
  const { user: member, refresh, getUserInfo, round } = useFundController();
  const [amount, setAmount] = useState('');
  const [fault, setFault] = useState('');
  // Only marks a quick button. What is sent is always read from amount.
  const [chosen, setChosen] = useState<number>();
  // The initializer runs once, so all renders share one step. Calling createStep() directly in the
  // body would make a new one on each render, and a press after a render would know nothing of the
  // one before.
  const [step] = useState(() => createStep());

  // Empties the field, the message and the mark together, so none outlives the others. It runs on
  // mounting, on each new round, after a success and after an unknown outcome.
  const clear = () => {
    setAmount('');
    setFault('');
    setChosen(undefined);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the member has come back to the page
  useEffect(clear, [round]);

  // Gives the step an answer in either case: the site's own, or unknownMove() where the site said
  // nothing.
  const send = async (): Promise<LiveAnswer> => {
    // The text must have passed faultOf before this, as Number would turn malformed text into NaN.
    // With success: false or just a code the answer is returned as it is; { message: 'upstream
    // error' } has neither and falls through.
    const answer = await liveUserTransfer({ method: 'withdraw', amount: Number(plainText(amount)) });
    // The site says yes or no: what says neither came from something on the way, which knows nothing.
    if (answer && (answer.success ?? answer.code) !== undefined) return answer;
    // Both purses tell whether it went through, and a second press mustn't send the same sum again.
    void refresh();
    void getUserInfo();
    clear();
    return unknownMove();
  };
  // Only 102 has a line of its own under the field. Any other code sets an empty text, which also
  // removes a line left by an earlier attempt.
  const refused = ({ code }: LiveAnswer) => setFault(code === '102' ? '当前余额不足' : '');
  const transfer = async () => {
    // A fault ends the press here, before the step begins, so nothing is sent.
    const found = faultOf(amount);
    if (found) return setFault(found);
    // Code 105 is accepted although it is no success, which keeps it out of onRefused and brings
    // it back as an answer to handle below.
    const answer = await step(send, {
      accepts: ({ success, code }) => success === true || code === '105',
      onRefused: refused,
    });
    if (!answer) return;
    // An accepted answer without success can only be 105. The form and the balances stay as they
    // are, since this path moves on to the risk warning.
    if (!answer.success) return appEvents.emit('homePageType', { type: 'showRiskWarning' });
    void refresh();
    AppToast.close(() => AppToast.success('转帐成功'));
    clear();
  };
  // The translation for the synchronized time is itself a function, hence the second call; it runs
  // again on each render.
  return (
    <ShadowBoxView style={[card, styles.card]}>
      <View style={styles.purses}>
        <Purse
          image={require('@/images/wallet/wallet.webp')}
          label="游戏钱包"
          amount={member.walletBalance}
        />
        <View style={styles.way}>
          <Image
            source={require('@/images/header_icon_return.webp')}
            style={styles.arrow}
            tintColor={HEADER_INK}
          />
        </View>
        <Purse image={require('@/images/wallet/gem.webp')} label="钻石钱包" amount={user.liveBalance} />
      </View>
      <TextInput
        style={styles.input}
        value={amount}
        onChangeText={setAmount}
        // What is sent is a number, which holds no more digits.
        maxLength={15}
        placeholder="请输入欲转成的钻石数量"
        placeholderTextColor={fundLook.hint}
        keyboardType="numeric"
        returnKeyType="done"
        autoCapitalize="none"
      />
      {fault ? <Text style={styles.fault}>{fault}</Text> : null}
      <View style={styles.quick}>
        {QUICK.map((sum) => (
          <AppPressable
            key={sum}
            style={[styles.sum, sum === chosen && styles.chosen]}
            onPress={() => {
              // A quick sum goes into the same state as typed text, so it passes the same check
              // and waits for the transfer button.
              setAmount(String(sum));
              setChosen(sum);
            }}
            aria-selected={sum === chosen}
          >
            <SumText style={[styles.sumText, sum === chosen && styles.chosenText]}>{unsigned(sum)}</SumText>
          </AppPressable>
        ))}
      </View>
      <View style={styles.notice}>
        <Image source={require('@/images/index_icon_notice.webp')} style={styles.noticeIcon} />
        <Text style={styles.hint}>点选【一键刷新】更新游戏钱包余额</Text>
      </View>
      <AppPressable style={styles.button} onPress={() => void transfer()}>
        <Text style={styles.buttonText}>转帐</Text>
      </AppPressable>
      <Text style={[styles.hint, styles.time]}>
        {t('view.local.deposit.fundCenterContainer.fundSynchronizedTime')()}
      </Text>
    </ShadowBoxView>
  );
}

export const DiamondTransferCard = LiveStreamContainer(TransferView);

const SUM_FILL = AppTheme.MINOR_BG_COLOR;
/**
 * Without a tab colour the chosen button keeps the ordinary fill, and its border and ink alone set
 * it apart.
 */
const CHOSEN_FILL = AppTheme.TABS_ACTIVE_BG_COLOR ?? SUM_FILL;
/**
 * Made to be read on the chosen fill, so it has to be worked out after it; it colours both the
 * border and the text.
 */
const CHOSEN_INK = readable(AppTheme.FUND_COLOR, CHOSEN_FILL);

/**
 * Each quick button has a transparent border from the start, so choosing one changes colours but
 * not its size. The two purses share the free width equally, which keeps the arrow in the middle.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, padding: 14, gap: 10 },
  purses: { height: 140, flexDirection: 'row', alignItems: 'center' },
  purse: { flex: 1, alignItems: 'center', gap: 6 },
  disc: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: 'rgba(74, 163, 255, 0.14)',
  },
  picture: { width: 28, height: 28 },
  label: { fontSize: 13, color: fundLook.hint },
  amount: { fontSize: 16, fontWeight: '600', fontVariant: ['tabular-nums'], color: fundLook.title },
  way: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    ...gradientFill(HEADER_FILL, 249),
  },
  arrow: { width: 15, height: 15, transform: [{ rotate: '180deg' }] },
  input: {
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: fundLook.line,
    fontSize: 15,
    color: fundLook.title,
  },
  fault: { fontSize: 12, color: onPage(AppTheme.FUND_ERROR_FONT_COLOR ?? AppTheme.WARNING_FONT_COLOR) },
  quick: { flexDirection: 'row', gap: 8 },
  sum: {
    flex: 1,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: 'transparent',
    backgroundColor: SUM_FILL,
  },
  chosen: { borderColor: CHOSEN_INK, backgroundColor: CHOSEN_FILL },
  sumText: { fontSize: 13, color: fundLook.hint },
  chosenText: { color: CHOSEN_INK },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  noticeIcon: { width: 16, height: 12 },
  hint: { flexShrink: 1, fontSize: 11, color: fundLook.hint },
  button: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    ...gradientFill(HEADER_FILL, 90),
  },
  buttonText: { fontSize: 16, color: HEADER_INK },
  time: { textAlign: 'right' },
});
