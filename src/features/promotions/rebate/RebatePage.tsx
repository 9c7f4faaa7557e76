/*
 * Shows today's rebate and lets the member refresh it or claim what is due. One answer feeds both
 * the tabs and the summary; it is loaded on opening, and a refresh or a claim replaces it through
 * show. Claiming takes two steps: check fetches what there is to take and opens the dialog, and
 * confirm sends the claim once the member agrees. When a claim fails or brings no sums, the answer
 * is loaded anew.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { RakebackProcess } from '@/api/backwater';
import { paging } from '@/api/paging';
import { AppPressable } from '@/common/components/AppPressable';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LowerInset } from '@/common/components/LowerInset';
import { claim } from '@/common/tools/claim';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { withData } from '@/core/http/withData';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AppToast } from '@/core/overlay/AppToast';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { BUTTON_INK, HEADER_FILL, HEADER_INK, onPage } from '@/theme/ink';
import { RebateContainer } from '../promotionContainers';
import { tellBriefly } from '../tellBriefly';
import { RakebackConfirmDialog, type RakebackConfirmInfo } from './RakebackConfirmDialog';
import { RakebackSummary } from './RakebackSummary';
import { RakebackTabs } from './RakebackTabs';

/**
 * The page sends 'init' on opening and on a reload, 'fresh' for the refresh button and 'confirm'
 * for the claim. All of them ask with the same paging, and the data of each can take the place of
 * the last.
 */
const request = (processingType: RakebackProcess['processingType']): RakebackProcess => ({
  processingType,
  ...paging(1, 1_000_000),
});

/** What has come back of today's bets, and the way to the rest of it. */
function RebateView({ store }: ScreenProps<typeof RebateContainer>) {
  const { timezone = '', history, rakeBackProcess, checkRealTimeRakeback } = store;
  const { angle = 249 } = paramsOf(history, 'Rebate');
  // The request keeps its identity as long as rakeBackProcess does, so useAnswer isn't handed a
  // new function on every render.
  const rakeBack = useAnswer(useCallback(() => rakeBackProcess(request('init')), [rakeBackProcess]));
  // Created once per mount and shared by refresh and check; the claim goes through claim instead.
  const [step] = useState(createStep);
  // Doubles as the switch of the dialog, which is open exactly while this holds something.
  const [info, setInfo] = useState<RakebackConfirmInfo>();
  const { data, show } = rakeBack;

  async function refresh() {
    const answer = await step(() => withData(rakeBackProcess(request('fresh'))));
    // Without data the sums that were there stay, and no success is told.
    if (!answer?.data) return;
    show(answer.data);
    tellBriefly(t('view.local.minePage.refreshSuccess'));
  }

  // The claim isn't sent here. An answer without data sets info to undefined, so the dialog
  // doesn't open.
  async function check() {
    const answer = await step(() => withData(checkRealTimeRakeback()));
    setInfo(answer?.data);
  }

  async function confirm() {
    // Two quick presses send a single confirm, as the page's test shows. After a failure the page
    // can't tell how the sums stand, so it asks with 'init' again.
    const answer = await claim('rakeBack', () => rakeBackProcess(request('confirm')), {
      onFailed: () => void rakeBack.reload(),
    });
    // Comes before the test of the answer, so that the dialog closes after a failed claim too.
    setInfo(undefined);
    // The reload for this case has been started by onFailed; going on would announce a success.
    if (!answer) return;
    // The sums that stand there still offer what has just been taken.
    if (answer.data) show(answer.data);
    else void rakeBack.reload();
    AppToast.success(t('view.local.rebate.getSuccess'));
  }

  // The foot is drawn whether or not there is data, so refresh and check can be pressed while the
  // space above still shows the phase of the first load. The summary then has labels without
  // values.
  return (
    <View style={[styles.screen, gradientFill(HEADER_FILL, angle)]}>
      <NavHeader
        transparent
        closeButton={
          <AppPressable
            style={styles.record}
            hitSlop={{ top: 9, bottom: 9 }}
            onPress={() => history.push('RakeBackRecord')}
          >
            <Text style={styles.recordText} numberOfLines={1}>
              {t('view.local.rebate.record')}
            </Text>
          </AppPressable>
        }
      >
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.rebate.rebate')}
        </Text>
      </NavHeader>
      {data ? (
        <RakebackTabs gameTypes={data.gameTypes} />
      ) : (
        <View style={styles.body}>
          <AnswerPhase answer={rakeBack} />
        </View>
      )}
      <View style={styles.foot}>
        <Text style={styles.note}>{t('view.local.rebate.warmPrompt')}</Text>
        <View style={styles.buttons}>
          <AppPressable style={[styles.button, styles.refresh]} onPress={() => void refresh()}>
            <Text style={styles.refreshText}>{t('view.local.rebate.refresh')}</Text>
          </AppPressable>
          <AppPressable style={[styles.button, styles.take]} onPress={() => void check()}>
            <Text style={styles.takeText}>{t('view.local.rebate.rakeBack')}</Text>
          </AppPressable>
        </View>
        <RakebackSummary top={data?.rakebackTopData} timezone={timezone} />
        <LowerInset />
      </View>
      {info ? (
        <RakebackConfirmDialog
          info={info}
          timezone={timezone}
          onCancel={() => setInfo(undefined)}
          onConfirm={() => void confirm()}
        />
      ) : null}
    </View>
  );
}

export default RebateContainer(RebateView);

const { REBATE, HEADER_RIGHT_TXT_COLOR, HEADER_RIGHT_BTN_BORDER_COLOR, PRIMARY_BTN } = AppTheme;
/**
 * The theme's own colour for this page comes first, then its general one, then the header's ink.
 * The result also serves as the last resort for the button's border, so it must stand above the
 * styles.
 */
const RECORD_INK = inkOn(HEADER_FILL, REBATE?.headerRight ?? HEADER_RIGHT_TXT_COLOR ?? HEADER_INK);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  record: {
    maxWidth: 110,
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: REBATE?.headerRight ?? HEADER_RIGHT_BTN_BORDER_COLOR ?? RECORD_INK,
  },
  recordText: { fontSize: 13, color: RECORD_INK },
  body: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  foot: { paddingTop: 10, backgroundColor: AppTheme.MAIN_BG_COLOR },
  note: { paddingHorizontal: 15, fontSize: 13, lineHeight: 18, color: onPage('#ff3b30') },
  buttons: { flexDirection: 'row', gap: 15, marginTop: 12, paddingHorizontal: 15 },
  button: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
    borderColor: PRIMARY_BTN,
  },
  refresh: { backgroundColor: 'transparent' },
  refreshText: { fontSize: 15, color: onPage(PRIMARY_BTN) },
  take: { backgroundColor: PRIMARY_BTN },
  takeText: { fontSize: 15, color: BUTTON_INK },
});
