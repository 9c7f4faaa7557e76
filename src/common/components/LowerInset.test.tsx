import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { GameWebView } from './gameView/GameWebView';
import { KeyboardScrollView } from './inputs/KeyboardScrollView';
import { AboveLowerInset } from './LowerInset';
import { FullModal } from './modal/FullModal';
import { OverlayView } from './overlay/OverlayView';

jest.mock('@/platform/webView/GameView', () => ({ GameView: () => null }));

const form = (
  <KeyboardScrollView>
    <Text>last row</Text>
  </KeyboardScrollView>
);

it.each<[string, ReactNode, number]>([
  ['a form', form, 1],
  ['a form above the tabs', <AboveLowerInset key="tab">{form}</AboveLowerInset>, 0],
  ['a form in a dialog of the whole screen', <FullModal key="dialog">{form}</FullModal>, 1],
  ['a web page', <GameWebView key="page" gameURL="https://service.example/" />, 1],
])('keeps %s clear of the bar at the bottom once', async (_, page, count) => {
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
      {page}
      <OverlayView />
    </SafeAreaInsetsContext>,
  );
  const spaces = screen.root?.queryAll(({ props }) => StyleSheet.flatten(props.style)?.height === 34) ?? [];
  expect(spaces).toHaveLength(count);
});
