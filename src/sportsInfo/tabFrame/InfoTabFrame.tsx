import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { statusBarHeight } from '@/core/screenMetrics';
import type { Colour, Gradient } from '@/theme/themeValues';
import { BAR_HEIGHT, InfoFrameTabBar } from './InfoFrameTabBar';

/** As much of the host's navigation as the package's pages need. */
export interface InfoHistory {
  push(name: string, params?: object): void;
  goBack(): void;
  state: { readonly params: object };
}

/** What each page is given. */
export interface InfoTabRenderProps {
  isLogin: boolean;
  history: InfoHistory;
  themesColor: Colour | Gradient;
  /** Opens the host's login, for what only members may do. */
  onHandleShowLogin: () => void;
}

export interface InfoTab {
  key: string;
  title: string;
  renderView: (values: InfoTabRenderProps) => ReactNode;
}

interface Props extends InfoTabRenderProps {
  tabs: readonly InfoTab[];
  infoActiveTextColor: Colour;
  infoInactiveTextColor: Colour;
  /** Draws something over the pages. */
  floatRender?: () => ReactNode;
}

/** What the host's tab for sports information shows: pages under a row of titles. A page lives once it was shown. */
export default function InfoTabFrame({
  tabs,
  infoActiveTextColor,
  infoInactiveTextColor,
  floatRender,
  ...values
}: Props) {
  const [{ page, seen }, setPlace] = useState({ page: 0, seen: [0] });
  const show = (next: number) =>
    setPlace(({ seen }) => ({ page: next, seen: seen.includes(next) ? seen : [...seen, next] }));

  const { anchor, brokeNew } = values.history.state.params as { anchor?: unknown; brokeNew?: unknown };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the route asks once; afterwards the reader chooses
  useEffect(() => {
    if (brokeNew) show(0);
    else if (anchor) show(1);
  }, [anchor, brokeNew]);

  return (
    <View style={styles.frame}>
      <View style={[styles.header, headerFill(values.themesColor)]} />
      <InfoFrameTabBar
        titles={tabs.map(({ title }) => title)}
        activeTab={page}
        setPage={show}
        activeTextColor={infoActiveTextColor}
        inactiveTextColor={infoInactiveTextColor}
      />
      {tabs.map(({ key, renderView }, index) =>
        seen.includes(index) ? (
          <View key={key} style={index === page ? styles.page : styles.hidden}>
            {renderView(values)}
          </View>
        ) : null,
      )}
      {floatRender?.()}
    </View>
  );
}

function headerFill(colours: Colour | Gradient): ViewStyle {
  if (typeof colours === 'string') return { backgroundColor: colours };
  return { backgroundImage: `linear-gradient(249deg, ${colours.join(', ')})` };
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  /** Reaches under the upper edge of the page, whose first card may be round. */
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: statusBarHeight + BAR_HEIGHT + 46.9,
  },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
