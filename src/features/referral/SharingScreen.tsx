/*
 * Draws a tabbed screen under a gradient header. The settings in redux.config decide which pages
 * pagesOf returns, and that one list feeds both the tab titles and the pager, so a tab index means
 * the same page in both. The tab bar and the pager share activeTab through goToPage. The pager
 * mounts once the area below the header has been measured, and it asks the built set which pages
 * may be rendered.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { Pager } from '@/common/components/pager/Pager';
import { playWelcome } from '@/common/device/playWelcome';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { UIMacro } from '@/core/screenMetrics';
import type { SiteConfig } from '@/store/slices/config';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { useLiveRoomReturn } from '../wallet/saving/useLiveRoomReturn';
import { MyShareTab } from './myShare/MyShareTab';
import { AwardRecord } from './records/AwardRecord';
import { TeamRecord } from './records/TeamRecord';
import { SharingContainer } from './referralContainers';
import { AwardRuleTab } from './rules/AwardRuleTab';
import { AwardRuleTabV2 } from './rules/AwardRuleTabV2';
import { SharingTabBar } from './SharingTabBar';

interface Page {
  title: string;
  content: ReactElement;
}

/**
 * The three settings that shape the list; with just these, pagesOf can be called without a whole
 * site config.
 */
type Programme = Pick<SiteConfig, 'promotionVersion' | 'showReward' | 'showDividend'>;

/** What the programme's generation and its switches leave of the pages. */
export function pagesOf({ promotionVersion, showReward, showDividend }: Programme): Page[] {
  // Made even when it isn't shown: an element that is left out of the list is never mounted, so it
  // costs no request.
  const rules: Page = {
    title: t('view.local.nationalPromotion.rewardRulesV2'),
    content: promotionVersion === 'v1' ? <AwardRuleTab /> : <AwardRuleTabV2 />,
  };
  // Order is the tab order. With both switches off the rules page drops out and the award records
  // move from index 2 to index 1, so don't address a page by a fixed number beyond the first.
  return [
    {
      title: t('view.local.nationalPromotion.myShareV2'),
      content: (
        <MyShareTab promotionVersion={promotionVersion} showReward={showReward} showDividend={showDividend} />
      ),
    },
    ...(showReward || showDividend ? [rules] : []),
    { title: t('view.local.nationalPromotion.rewardsRecord'), content: <AwardRecord /> },
    { title: t('view.local.nationalPromotion.teamRecorded'), content: <TeamRecord /> },
  ];
}

/** The programme for members who bring their friends. */
function SharingView({ store, redux }: ScreenProps<typeof SharingContainer>) {
  // 249 stands in when the history gives no angle for this screen; it sets the header's gradient.
  const { angle = 249 } = paramsOf(store.history, 'sharing');
  const returnToRoom = useLiveRoomReturn();
  const [activeTab, goToPage] = useState(0);
  // Zero means not measured yet, and the pager waits for a real figure. Later layouts of zero keep
  // the last one: 600, then 0, stays 600.
  const [height, setHeight] = useState(0);
  useEffect(() => void playWelcome('sharing'), []);

  /** A page stays as it was left, and its neighbours are ready before they are opened. */
  const built = useRef(new Set<number>());
  // Filled during render, so that isReady below already sees the new tab in the same pass. Entries
  // are not removed: going from tab 0 to 1 adds page 2 and keeps page 0. The -1 added on the first
  // tab matches no page.
  for (const page of [activeTab - 1, activeTab, activeTab + 1]) built.current.add(page);
  /** A browser gives what lies under another screen no height: the pages must outlast that. */
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((last) => nativeEvent.layout.height || last);

  const pages = pagesOf(redux.config);
  return (
    <View style={styles.screen}>
      <View style={gradientFill(HEADER_FILL, angle)}>
        <NavHeader transparent backButton={!AppTheme.HIDE_SHARING_BACK} onGoBackFn={returnToRoom}>
          <Text style={styles.title} numberOfLines={1} role="heading">
            {t('view.local.nationalPromotion.nationalPromotion')}
          </Text>
        </NavHeader>
        <SharingTabBar tabs={pages.map(({ title }) => title)} activeTab={activeTab} goToPage={goToPage} />
      </View>
      <View style={styles.pages} onLayout={onLayout}>
        {height ? (
          <Pager
            width={UIMacro.SCREEN_WIDTH}
            count={pages.length}
            index={activeTab}
            onIndex={goToPage}
            isReady={(page) => built.current.has(page)}
            scrollEnabled={false}
            renderPage={(page) => <View style={{ height }}>{pages[page]?.content}</View>}
          />
        ) : null}
      </View>
    </View>
  );
}

export default SharingContainer(SharingView);

const styles = StyleSheet.create({
  screen: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  pages: { flex: 1 },
});
