/*
 * Splits today's rebate by kind of game and shows one table of providers at a time. The selected
 * position lives in RakebackTabs, which bounds it by the list it was sent and passes the matching
 * rows down. The page below shares one sideways position between its titles and its rows, so that
 * they move together.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RakebackProcessData } from '@/api/backwater';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { ColumnTitles, SidewaysRows, useSideways } from '@/common/components/records/sideways';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { themeStyles } from '@/core/themeStyles';
import { RecordRow, tableTitles } from '@/features/records/table/RecordTable';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';
import { type ProviderRow, providerColumns } from './rebateColumns';

const { tabBarStyle } = themeStyles;

/** What has come back of today's bets and what hasn't yet: a tab for each kind of game, a row for each provider. */
export function RakebackTabs({ gameTypes: sent }: Pick<RakebackProcessData, 'gameTypes'>) {
  // The list may be missing from the answer; recordsIn turns what was sent into something that can
  // be counted and indexed.
  const gameTypes = recordsIn(sent);
  // This is a position, not a key: if a refresh brings the kinds in another order, the same place
  // stays selected, whatever stands there now.
  const [selected, setSelected] = useState(0);
  // A refresh may bring fewer kinds. With 3 selected and two kinds left, min(3, 1) shows the last
  // one. With none left it gives -1, where the lookups below find nothing and the page gets no
  // rows.
  const shown = Math.min(selected, gameTypes.length - 1);
  // The key on the page makes React mount it anew for another tab, so one kind's scroll position
  // doesn't carry over to the next.
  return (
    <>
      <TabStrip
        count={gameTypes.length}
        index={shown}
        onIndex={setSelected}
        style={styles.bar}
        contentStyle={styles.tabs}
        tabStyle={[styles.tab, tabBarStyle.tab]}
        renderTab={(at, isSelected) => (
          <>
            <Text style={[styles.text, tabBarStyle.tabTxt, isSelected && styles.selected]}>
              {gameTypes[at]?.apiTypeName}
            </Text>
            {isSelected ? <View style={[styles.underline, tabBarStyle.underlineStyle]} /> : null}
          </>
        )}
      />
      <RakebackGameTypePage key={shown} rows={recordsIn(gameTypes[shown]?.apiTypeBetDetailList)} />
    </>
  );
}

/**
 * The rows get an empty timezone because no provider column reads one. Their index can serve as
 * the key since the rows hold no order or state of their own here.
 */
function RakebackGameTypePage({ rows }: { rows: readonly ProviderRow[] }) {
  const columns = providerColumns();
  // The titles are drawn even above an empty list, and tableTitles is told when that is the case.
  // The width it returns also sizes the rows, which keeps the columns in line.
  const titles = tableTitles(columns, !rows.length);
  const place = useSideways(0);
  return (
    <View style={styles.page}>
      <ColumnTitles {...titles} place={place} />
      <ScrollView contentContainerStyle={styles.rows}>
        {rows.length ? (
          <SidewaysRows width={titles.width} place={place}>
            {rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the site gives its providers no ids here
              <RecordRow key={index} item={row} columns={columns} timezone="" />
            ))}
          </SidewaysRows>
        ) : (
          <ListEmpty text={t('view.local.deposit.audit.temporarilyNoData')} />
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Must stand above the styles, since StyleSheet.create reads it as soon as the module loads.
 */
const ACTIVE = inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR);

const styles = StyleSheet.create({
  bar: { height: 41 },
  tabs: { minWidth: '100%', justifyContent: 'space-around', paddingHorizontal: 6 },
  tab: { height: 41, justifyContent: 'center', marginHorizontal: 8 },
  text: { fontSize: 14, color: inkOn(HEADER_FILL, AppTheme.INACTIVE_COLOR) },
  selected: { color: ACTIVE },
  underline: {
    position: 'absolute',
    bottom: 2,
    left: 0,
    right: 0,
    height: 3,
    borderRadius: 3,
    backgroundColor: inkOn(HEADER_FILL, AppTheme.TAB_UNDERLINE_COLOR),
  },
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  rows: { flexGrow: 1 },
});
