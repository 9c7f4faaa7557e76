/*
 * Shows the first-generation promotion page from one answer: a summary of code and figures, the QR
 * picture, and the link with any dividend due. The exported component loads the data and passes it
 * to two parts that only draw. Site settings alone decide whether the reward and dividend parts
 * appear. Copying, saving and claiming go through the helpers that the other promotion page uses
 * too.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MyShareData } from '@/api/share';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { leadingDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { onCopy } from '../../wallet/payment/onCopy';
import { CardButton } from '../CardButton';
import { claimBonuses, useBonusPage } from '../claimBonuses';
import { CardTitle, ReferralCard } from '../ReferralCard';
import type { MyShareContainer } from '../referralContainers';
import { ShareQrCode } from '../ShareQrCode';
import { saveShareImage } from '../shareImage';
import { PendingBonusBanner } from './PendingBonusBanner';

/**
 * One line with its label on the left; the child on the right may be a figure or a button.
 */
function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  );
}

/**
 * The settings come as props, so the parts below need neither the store nor redux.
 */
interface Shown {
  data: MyShareData;
  showReward: boolean;
  showDividend: boolean;
}

/**
 * Here a setting that is off hides its row whatever the sum, unlike the newer page, which still
 * shows figures above zero.
 */
function MyShareSummaryV1({ data, showReward, showDividend }: Shown) {
  // Code and count have defaults because they go straight into texts; the two sums are given their
  // 0 when they are formatted.
  const { shareCode = '', shareUserNum = 0, preDayRecommendMonty, preDayShareMoney } = data;
  const copy = t('view.local.nationalPromotion.copy');
  // A plain function that returns an element, not a component, so it can be made anew in each
  // render without remounting the text.
  const figure = (text: string) => <Text style={styles.text}>{text}</Text>;
  return (
    <>
      <Row label={`${t('view.local.nationalPromotion.shareCode')} ${shareCode}`}>
        <CardButton text={copy} label={`${copy} ${shareCode}`} onPress={() => void onCopy(shareCode)} />
      </Row>
      <Row label={t('view.local.nationalPromotion.numberOfDirectReports')}>
        {figure(`${shareUserNum} ${t('view.local.nationalPromotion.people').trim()}`)}
      </Row>
      {showReward ? (
        <Row label={t('view.local.nationalPromotion.yesterdaysRewards')}>
          {figure(formatMoney(preDayRecommendMonty || 0))}
        </Row>
      ) : null}
      {showDividend ? (
        <Row label={t('view.local.nationalPromotion.yesterdaysBonusBonus')}>
          {figure(formatMoney(preDayShareMoney || 0))}
        </Row>
      ) : null}
    </>
  );
}

/**
 * Leaves out showReward, since nothing in this part depends on it, and takes the claim as a
 * callback, so it needs no access to the request.
 */
function MyShareLinkV1({
  data,
  showDividend,
  onReceive,
}: Omit<Shown, 'showReward'> & { onReceive: () => void }) {
  const { shareUrl = '', shareMoney } = data;
  const copy = t('view.local.nationalPromotion.copy');
  // Due means above zero: '12.50' is due and '0.00' is not. A sum that cannot be read yields
  // undefined, which Boolean turns into false.
  const isDue = Boolean(leadingDecimal(shareMoney)?.gt(0));
  // The link is not cut, so it may wrap over several lines. With dividends on, the banner is
  // rendered in either case, and the note that nothing is payable joins it only when nothing is
  // due.
  return (
    <>
      <View style={styles.link}>
        <Text style={[styles.text, styles.url]}>{shareUrl}</Text>
        <CardButton text={copy} label={`${copy} ${shareUrl}`} onPress={() => void onCopy(shareUrl)} />
      </View>
      {showDividend ? (
        <>
          <PendingBonusBanner sum={shareMoney} canReceive={isDue} onReceive={onReceive} />
          {isDue ? null : (
            <Text style={styles.nothing}>{t('view.local.nationalPromotion.dividendIsPayable')}</Text>
          )}
        </>
      ) : null}
    </>
  );
}

/** The page of the first generation; the programme's screen shows that of the second in both. */
export function MyShareTabV1({ store, redux }: ScreenProps<typeof MyShareContainer>) {
  // The request is passed as a function, for useAnswer to call; data stays empty until there is an
  // answer to show.
  const answer = useAnswer(store.getMyShare);
  const { data } = answer;
  useBonusPage(answer.reload);
  // Taken from redux here, whereas the newer page reads the same settings from its store.
  const { showReward, showDividend } = redux.config;
  // The void keeps the promise from being returned to React as a clean-up.
  useEffect(() => void requestReadPermission(), []);
  // Must stay below the hooks, which have to run in the same order in every render.
  if (!data) return <AnswerPhase answer={answer} />;
  // The ids go to claimBonuses together with the store's request, which is handed over uncalled.
  const { shareCode = '', shareMsg, ids } = data;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <CardTitle>{t('view.local.nationalPromotion.about')}</CardTitle>
      <ReferralCard cardData={{ subTitle: shareMsg }}>
        <MyShareSummaryV1 data={data} showReward={showReward} showDividend={showDividend} />
      </ReferralCard>
      <CardTitle>{t('view.local.nationalPromotion.invitedPlayers')}</CardTitle>
      <ReferralCard>
        <ShareQrCode code={shareCode} />
        <CardButton
          text={t('view.local.nationalPromotion.saveQRCode')}
          onPress={() => void saveShareImage(shareCode)}
        />
      </ReferralCard>
      <MyShareLinkV1
        data={data}
        showDividend={showDividend}
        onReceive={() => void claimBonuses(ids, store.getUnReceiveReward)}
      />
      <LowerInset />
    </ScrollView>
  );
}

/**
 * The label stops at 70% of the row, which leaves the rest for the figure or button beside it.
 * Texts may shrink, so that a long one wraps inside its row.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  label: { maxWidth: '70%', fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  text: { flexShrink: 1, fontSize: 14, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  link: {
    width: '92%',
    alignSelf: 'center',
    marginVertical: 14,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppTheme.LINE_COLOR,
  },
  url: { textAlign: 'center' },
  nothing: {
    marginTop: 10,
    textAlign: 'center',
    fontSize: 13,
    color: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
});
