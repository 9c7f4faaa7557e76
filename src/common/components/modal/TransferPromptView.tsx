/*
 * Fills the box that advises a deposit: a hint, a tick box that silences the advice for today, and
 * two buttons. The caller waits on a promise that is settled through resolve. Both buttons settle
 * it first and close the dialog second, because closing answers false by itself and only the first
 * answer counts. Skipping lets the game go on; depositing holds it back and opens the deposit
 * page.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { dayMark } from '@/common/tools/dayMark';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { openSaving } from '@/core/navigation/openSaving';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { DialogButton } from './DialogButton';

interface Props {
  /** true: go on without a deposit. */
  resolve: (goOn: boolean) => void;
  close: () => void;
  /**
   * Picks the wording about diamonds and, for the deposit page, the live wallet.
   */
  isLive: boolean;
}

const LIVE_HINT = '为了您更好的体验，建议您先前往充值一些钻石，就能为您心爱的直播主打赏多项华丽礼物。';
const GAME_HINT = '为了您更好的游戏体验，建议先前往充值，就能尽情在游戏天地畅游囉~';

export function TransferPromptView({ resolve, close, isLive }: Props) {
  const [ticked, setTicked] = useState(false);
  // Stores the mark at the tap and not with the answer, so it holds however the dialog ends.
  // ticked is still the old value here: true means the box is being cleared, which empties the
  // mark.
  const tick = () => {
    setTicked(!ticked);
    void CacheTool.set('showTransferOneTimes', ticked ? '' : dayMark());
  };
  // With the two calls swapped, closing could settle the promise as false before a skip says true.
  const answer = (goOn: boolean) => {
    resolve(goOn);
    close();
  };
  // The prompt is answered and closed before the navigation, so it doesn't stay over the deposit
  // page.
  const deposit = () => {
    answer(false);
    openSaving(
      isLive
        ? { page: 0, isHeader: true, title: '钻石充值', wallet: 'liveWallet', hasReturn: true }
        : { page: 0, hasTabsReturn: true },
    );
  };
  return (
    <View style={styles.area}>
      <View style={styles.content}>
        <Text style={styles.hint}>{isLive ? LIVE_HINT : GAME_HINT}</Text>
        <Pressable style={styles.tick} onPress={tick} role="checkbox" aria-checked={ticked}>
          <Image source={ticked ? box.ticked : box.unticked} style={styles.box} />
          <Text style={styles.tickText}>{t('view.local.tourist.absent')}</Text>
        </Pressable>
      </View>
      <View style={styles.buttons}>
        <DialogButton
          text="去存款"
          onPress={deposit}
          fill={RISKWARNINGTHEMES ? NAV_COLORS : PRIMARY_BTN}
          style={[styles.button, risk.button]}
          textStyle={styles.buttonText}
        />
        <DialogButton
          text="略过"
          onPress={() => answer(true)}
          fill={RISKWARNINGTHEMES ? SECTION_COLOR : PRIMARY_BTN}
          style={[styles.button, risk.buttonBottom]}
          textStyle={[styles.buttonText, risk.bottomBtnText]}
        />
      </View>
    </View>
  );
}

const risk = themeStyles.riskBtnStyle;
// The rest of that entry places the buttons in the taller warning for guests.
const { flexDirection = 'row', marginHorizontal = 12, marginBottom = 15 } = risk.buttonViewStyle ?? {};
/**
 * Read once at module load, like the styles below.
 */
const { RISKWARNINGTHEMES, NAV_COLORS, PRIMARY_BTN, SECTION_COLOR } = AppTheme;
const box = {
  ticked: require('@/images/register_icon_select.webp'),
  unticked: require('@/images/register_icon_unselect.webp'),
};

/**
 * Two buttons of 50% and a gap of 10 are wider than the row, so flexShrink lets them give way.
 * Their height never falls below 45: a factor of 0.9 gives 40.5 and so 45, a factor of 1.2 gives
 * 54.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1, justifyContent: 'space-between', backgroundColor: '#fff' },
  content: { padding: 20 },
  hint: { fontSize: 15, lineHeight: 25, color: '#333' },
  tick: { flexDirection: 'row', alignItems: 'center', marginTop: 15, paddingVertical: 5 },
  box: { width: 15, height: 15, marginRight: 6 },
  tickText: { fontSize: 13, color: '#333' },
  buttons: { flexDirection, marginHorizontal, marginBottom, gap: 10 },
  button: {
    width: '50%',
    flexShrink: 1,
    height: Math.max(45, 45 * UIMacro.HEIGHT_PERCENT),
  },
  buttonText: { fontSize: 15, fontWeight: 'bold' },
});
