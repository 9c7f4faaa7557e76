/*
 * Hands the sports-information frame what it needs from the app: history, login state, colours, a
 * way to log in and the tabs to show. The frame and the two tabs' contents are separate lazy
 * views, each with ListFailed for when its code can't be had.
 */
import { ListFailed } from '@/common/components/records/ListNotice';
import type { ScreenProps } from '@/containers/createContainer';
import { HomePageContainer } from '@/containers/HomePageContainer';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { lazyView } from '@/core/lazyView';
import { openLogin } from '@/core/navigation/entrance';
import { playMusic } from '@/core/sound/playSound';
import { type InfoTab, InfoTabs, loadInfoTabFrame } from '@/sportsInfo/boundary';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL, HEADER_INK, RESTING_HEADER_INK } from '@/theme/ink';

/**
 * These are made once, outside the component. Made during a render, each would be a new component
 * type, and React would mount its content afresh every time.
 */
const InfoTabFrame = lazyView(loadInfoTabFrame, null, ListFailed);
const BrokeNews = lazyView(InfoTabs.BrokeNews, null, ListFailed);
const Schedule = lazyView(InfoTabs.Schedule, null, ListFailed);

const signIn = () => {
  void playMusic('normal');
  openLogin({ isReturn: true });
};

/**
 * A function, not a constant, so that the titles are translated anew at each render.
 */
const tabs = (): InfoTab[] => [
  { key: 'brokenews', title: t('view.info.common.brokeNews'), renderView: () => <BrokeNews /> },
  { key: 'schedule', title: t('view.info.common.schedule'), renderView: () => <Schedule /> },
];

/** The sports-information package's place in the app. */
function InfoTabView({ store: { history }, redux: { user } }: ScreenProps<typeof HomePageContainer>) {
  // Called so that a change of language renders the view again, and with it the titles from
  // tabs().
  useLanguage();
  return (
    <InfoTabFrame
      tabs={tabs()}
      isLogin={user.isLogin}
      history={history}
      themesColor={HEADER_FILL}
      infoActiveTextColor={AppTheme.INFO_TABBAR_ACTIVE_FONT_COLOR ?? HEADER_INK}
      infoInactiveTextColor={AppTheme.INFO_TABBAR_INACTIVE_FONT_COLOR ?? RESTING_HEADER_INK}
      onHandleShowLogin={signIn}
    />
  );
}

export default HomePageContainer(InfoTabView);
