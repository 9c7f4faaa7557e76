/*
 * Lays out the lobby as header, tabs and games, with the list of providers drawn on top while it
 * is open. That list starts open, and the header and the list itself can both close it. A tap on
 * the selected tab stops here, since changeTab would empty the list and load it anew.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { CoveredContext } from '@/platform/topLayer/CoveredContext';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL } from '@/theme/ink';
import { ElectronicGameHeader } from './ElectronicGameHeader';
import { ElectronicTabBar } from './ElectronicTabBar';
import { GamePanel } from './GamePanel';
import { GameTypePicker } from './GameTypePicker';
import type { Layout } from './lobbyLook';
import { useSubPageController } from './SubPageContext';

export function ElectronicGameTabs() {
  const { tabs, selectedTab, service } = useSubPageController();
  const [pickerOpen, setPickerOpen] = useState(true);
  const [layout, setLayout] = useState<Layout>('simple');
  // Measured from the layout, so that the list of providers knows where the games begin; 0 until
  // the first measurement.
  const [gamesTop, setGamesTop] = useState(0);
  // Keeps a cover from further up in force and adds the open list, so the panel below counts as
  // covered in either case.
  const isCovered = use(CoveredContext) || pickerOpen;

  return (
    <View style={[styles.page, gradientFill(HEADER_FILL, 249)]}>
      <ElectronicGameHeader
        pickerOpen={pickerOpen}
        onPicker={setPickerOpen}
        layout={layout}
        onLayout={setLayout}
      />
      <ElectronicTabBar
        tabs={tabs}
        selectedTab={selectedTab}
        onSelect={(key) => key === selectedTab || service.changeTab(key)}
      />
      <View
        style={[styles.games, gradientFill(AppTheme.MAIN_BG_COLORS, 180)]}
        onLayout={({ nativeEvent }) => setGamesTop(nativeEvent.layout.y)}
      >
        <CoveredContext value={isCovered}>
          <GamePanel layout={layout} />
        </CoveredContext>
      </View>
      {pickerOpen ? <GameTypePicker gamesTop={gamesTop} onClose={() => setPickerOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  games: { flex: 1, alignItems: 'center' },
});
