/*
 * Shows one of two endless lists, chosen by the route's `isFrom`. Each list pairs a pager built at
 * module level with a hook that loads it and a function that draws a row. The lists are components
 * of their own, so the hook of the one not chosen never runs and asks for nothing.
 */
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/common/components/records/usePagedList';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import { AnchorService } from '../infoPageServices/AnchorService';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { AnchorLiveCard } from '../infoWidgetKit/AnchorLiveCard';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InfoList } from '../infoWidgetKit/InfoList';
import type { AnchorLiveRecord, AnchorRoomRecord } from '../request/records';
import { useSignedIn } from '../signIn';
import { theme } from '../theme/infoTheme';
import { MoreAnchorCard } from './MoreAnchorCard';

const ANCHORS = '精选主播';
const MATCHES = '更多主播賽事';
const END = '没有更多了';

/**
 * Built outside the components, so renders share one object. Rows are identified by `anchorId`.
 */
const rooms = infoPages<object, AnchorRoomRecord>(AnchorService.getHomeRoomListFn, {
  key: ({ anchorId }) => anchorId,
});
const matches = infoPages<{ todayEvent: true }, AnchorLiveRecord>(AnchorService.getAnchorLiveListFn);

/**
 * Kept at module level as well, so the list gets the same function on each render.
 */
const drawRoom = (room: AnchorRoomRecord) => <MoreAnchorCard anchor={room} />;
const drawMatch = (match: AnchorLiveRecord) => <AnchorLiveCard data={match} />;

/** All anchors, or all the matches that they stream today. */
export default function MoreAnchorPage() {
  useLanguage();
  const { isFrom } = paramsOf(useHistory(), 'moreAnchor');
  // Any other value, or none, leads to the matches.
  const isAll = isFrom === 'allAnchor';
  return (
    <View style={styles.page}>
      <HeaderView name={isAll ? ANCHORS : MATCHES} />
      {isAll ? <Rooms /> : <Matches />}
    </View>
  );
}

/**
 * Refreshes through `useSignedIn`, since its rows carry the member's own follow flags.
 */
function Rooms() {
  const list = usePagedList(rooms, { opensWith: {}, tell });
  useSignedIn(list.refresh);
  return (
    <InfoList list={list} rowHeight={82} renderRow={drawRoom} footer={{ end: END }} style={styles.list} />
  );
}

/**
 * The opening query limits the list to today's matches. Rows are 104 high here against 82 for
 * anchors.
 */
function Matches() {
  const list = usePagedList(matches, { opensWith: { todayEvent: true }, tell });
  return (
    <InfoList list={list} rowHeight={104} renderRow={drawMatch} footer={{ end: END }} style={styles.list} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  list: { paddingHorizontal: 12, paddingTop: 12 },
});
