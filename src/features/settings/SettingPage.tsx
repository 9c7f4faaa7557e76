/*
 * Draws the settings as one card, switches first and rows that lead on below them, with the way
 * out under it. A single state, `panel`, names what lies over the page: rows and `useSwitches` set
 * it, `close` clears it, so two panels can't be open at once. Panels are loaded by dynamic import
 * through `FirstUse`. Which rows appear is decided by `shownItems` from the redux state. Logging
 * out runs through a question, then `logout`, then the login page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView } from 'react-native';
import { FirstUse } from '@/common/components/FirstUse';
import { formStyles } from '@/common/components/form/FormPage';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { gradientFill } from '@/common/components/gradientFill';
import { LowerInset } from '@/common/components/LowerInset';
import { alert } from '@/common/components/modal/alert';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { openLoginAfresh } from '@/core/navigation/entrance';
import { playMusic } from '@/core/sound/playSound';
import { logout } from '@/features/account/logout/logout';
import { AppTheme } from '@/theme/AppTheme';
import { PageRow, SwitchRow } from './SettingRow';
import { type PageName, pageItems, shownItems, switchItems } from './settingItems';
import { SettingContainer } from './settingsContainers';
import { type LockPanelName, useSwitches } from './useSwitches';
import { useVersion } from './useVersion';
import { VersionText } from './VersionText';

/**
 * The version row starts a check and has no panel, so its name is left out. Since `panels` is a
 * `Record` over this type, a new name doesn't compile until it has a panel there.
 */
type PanelName = LockPanelName | Exclude<PageName, 'version'>;

/**
 * The loaders stand outside the component so that they stay the same functions from render to
 * render. Nothing is imported until one is called.
 */
const loadGesturePage = () => import('@/features/gesture/GesturePage');
const loadConfirmation = () => import('@/features/gesture/ConfirmGesturePage');
const loadAbout = () => import('./about/AboutUs');
/**
 * The clause is a named export; it is wrapped as `default` to give the same shape as the other
 * loaders.
 */
const loadTerms = async () => ({
  default: (await import('@/features/account/register/RegisterClause')).RegisterClause,
});
const loadDevice = () => import('./about/DeviceInformation');

/** How the app behaves on this device, what there is to know about it, and the way out. */
function Setting({ store, redux }: ScreenProps<typeof SettingContainer>) {
  useLanguage();
  const { history } = store;
  const { isSport } = paramsOf(history, 'settingPage');
  const [panel, open] = useState<PanelName>();
  // The hook gets `open` because turning the lock on or off takes a pattern first, which a panel
  // asks for. `switches` can be undefined, and the rows below allow for that.
  const { switches, change } = useSwitches(open);
  const version = useVersion();
  const close = () => open(undefined);
  // A panel lies above all screens: it must not stay there when another one opens.
  useFocusEffect(useCallback(() => () => open(undefined), []));

  const leave = async () => {
    // The login opens only if `logout` resolves to something truthy; otherwise the member stays on
    // the settings.
    if (await logout('settings')) openLoginAfresh();
  };
  const askToLeave = () =>
    alert({
      content: t('view.container.setting.shouldQuit'),
      rightText: t('view.container.setting.exit'),
      onRightClick: () => void leave(),
    });
  // The sound isn't waited for, so the row reacts at once. A check for a version leaves `panel` as
  // it is.
  const press = (name: PageName) => {
    void playMusic('normal');
    if (name === 'version') version.check();
    else open(name);
  };

  // Functions rather than elements: just the chosen one is called, so no panel is created, or its
  // code loaded, before it is opened.
  const panels: Record<PanelName, () => React.ReactNode> = {
    setGesture: () => <FirstUse load={loadGesturePage} props={{ onClose: close }} />,
    clearGesture: () => (
      <FirstUse
        load={loadConfirmation}
        props={{
          type: 'clearGesture',
          title: t('view.container.setting.clearGesturePassword'),
          history,
          onClose: close,
        }}
      />
    ),
    about: () => <FirstUse load={loadAbout} props={{ getAbout: store.getAbout, onClose: close }} />,
    terms: () => <FirstUse load={loadTerms} props={{ getTerms: store.getTerms, onClose: close }} />,
    device: () => <FirstUse load={loadDevice} props={{ onClose: close }} />,
  };

  // Without `switches` there are no switch rows, and the rows below begin the card. Their line
  // counts both groups: with no switches the first has 0 + 0 and no line, with two switches it has
  // 2 + 0 and gets one.
  const switchRows = switches ? shownItems(switchItems, redux) : [];
  return (
    <TitledPage title={t('view.local.settingPage.setUp')}>
      <ScrollView contentContainerStyle={formStyles.page}>
        <ShadowBoxView style={formStyles.card}>
          {switchRows.map(({ name, label }, index) => (
            <SwitchRow
              key={name}
              label={label}
              hasLine={index > 0}
              isOn={switches?.[name] ?? false}
              onChange={(isOn) => void change(name, isOn)}
            />
          ))}
          {shownItems(pageItems, redux).map(({ name, label }, index) => (
            <PageRow
              key={name}
              label={label}
              hasLine={switchRows.length + index > 0}
              onPress={() => press(name)}
            >
              {name === 'version' ? <VersionText newest={version.newest} update={version.update} /> : null}
            </PageRow>
          ))}
        </ShadowBoxView>
        {redux.user.isLogin && !isSport ? (
          <SubmitButton
            text={t('view.local.settingPage.logOut')}
            onPress={askToLeave}
            style={[formStyles.submit, BUTTON_FILL]}
          />
        ) : null}
        <LowerInset />
      </ScrollView>
      {panel ? panels[panel]() : null}
    </TitledPage>
  );
}

/**
 * Both colours are needed for a gradient. If the look has gradients turned off, or gives fewer
 * than two colours, `start` or `end` is undefined and the fill is null, which a style list
 * ignores, so the button keeps its usual look.
 */
const [start, end] = AppTheme.BUTTON_LINEAR_USE ? (AppTheme.BUTTON_LINEAR_BG_COLOR ?? []) : [];
const BUTTON_FILL = start && end ? gradientFill([start, end]) : null;

export default SettingContainer(Setting);
