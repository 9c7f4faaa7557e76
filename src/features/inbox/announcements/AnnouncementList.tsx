/*
 * Lists the announcements of the games or of the site, page by page, and opens one in full. The
 * search bar hands over days and a provider, the paged source turns them into requests, and the
 * answers feed both the rows and what the bar offers. A pressed row is marked as read and its
 * details are fetched. The zone from the store serves for the times shown.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnnouncementItem, AnnouncementPage } from '@/api/message';
import { paging } from '@/api/paging';
import type { Id } from '@/api/types';
import { type Days, useDateContext, withDays } from '@/common/components/dateRange/DatePickerProvider';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { pagedList } from '@/core/pagedList';
import { dayText } from '@/core/siteClock';
import type { AnnouncementContainer } from '../inboxContainers';
import { DetailsModal } from '../messages/DetailsModal';
import { MessageList } from '../messages/MessageList';
import { messageTime } from '../messageTime';
import { AnnouncementSearchBar } from './AnnouncementSearchBar';

const ROWS = 10;

export interface Search extends Days {
  /** The provider whose announcements are wanted; "" for all. */
  apiId: Id;
}

interface Props {
  store: Pick<ScreenProps<typeof AnnouncementContainer>['store'], 'fetchData' | 'getDetails' | 'timezone'>;
  isSystem: boolean;
  /** False for a page that a finger has only drawn into sight: it loads nothing yet. */
  isVisited: boolean;
}

function sourceOf({ fetchData }: Props['store'], isSystem: boolean) {
  return pagedList({
    pageSize: ROWS,
    // The first argument picks the kind: 1 for the site's announcements, 0 for the games'. The
    // site's are asked for without a provider, so the parameter is left out there and not sent
    // empty.
    ask: (page, { startTime, endTime, apiId }: Search) =>
      fetchData(isSystem ? 1 : 0, {
        ...paging(page, ROWS),
        'search.startTime': dayText(startTime),
        'search.endTime': dayText(endTime),
        ...(isSystem ? {} : { 'search.apiId': apiId }),
      }),
    read: (data) => ({ rows: data?.list, total: data?.pageTotal }),
    // The site's rows are told apart by searchId, the games' by id, the same choice that `open`
    // makes for the details.
    key: ({ id, searchId }) => (isSystem ? searchId : id),
  });
}

/** The announcements of the games or of the site, with what they are searched by. */
export const AnnouncementList = withDays(function Announcements({ store, isSystem, isVisited }: Props) {
  const { getDetails, timezone = '' } = store;
  // Made once for the life of the component. A later change of isSystem or fetchData doesn't reach
  // it, so a list of the other kind has to be mounted anew.
  const [source] = useState(() => sourceOf(store, isSystem));
  const { shownDays } = useDateContext();
  const opensWith = (): Search => ({ ...shownDays(), apiId: '' });
  // Without opensWith an unvisited page has no search to begin with.
  const list = usePagedList(source, isVisited ? { opensWith } : {});
  const { data, edit } = list;
  /** What can be searched, which the server tells beside the rows, holds while the next ones are on their way. */
  const [known, setKnown] = useState<AnnouncementPage>();
  // Kept apart from `known`, because an answer without providers must not empty the choice: the
  // last list that came stays.
  const [providers, setProviders] = useState<AnnouncementPage['apiSelect']>();
  // State is set while rendering, so the comparison is needed: without it each render would cause
  // another.
  if (data && data !== known) setKnown(data);
  if (data?.apiSelect && data.apiSelect !== providers) setProviders(data.apiSelect);

  const [step] = useState(() => createStep());
  const [shown, setShown] = useState<AnnouncementItem>();
  const cardOf = useCallback(
    ({ content = '', context = '', gameName, publishTime, read }: AnnouncementItem) => ({
      title: isSystem ? content : context,
      author: gameName,
      date: messageTime(publishTime, timezone),
      show: !read,
    }),
    [isSystem, timezone],
  );
  const open = useCallback(
    async (row: AnnouncementItem) => {
      // Marked before the details are asked for, so the row counts as read even when no answer
      // comes. Rows are matched by id in both kinds, whatever key the request uses.
      edit((rows) => rows.map((one) => (one.id === row.id ? { ...one, read: true } : one)));
      const searchId = isSystem ? row.searchId : row.id;
      const answer = await step(() => getDetails(isSystem ? 1 : 0, { searchId }));
      // The answer lies over the row: its fields win, and those it doesn't carry, such as the
      // game's name or the time, stay from the list. Without an answer nothing opens.
      if (answer) setShown({ ...row, ...answer.data });
    },
    [edit, step, getDetails, isSystem],
  );

  return (
    <View style={styles.page}>
      <AnnouncementSearchBar
        isSystem={isSystem}
        timezone={timezone}
        known={known}
        providers={providers}
        onSearch={(search) => void list.search(search)}
      />
      <MessageList list={list} cardOf={cardOf} onPressFn={open} />
      {shown ? (
        <DetailsModal
          title={
            isSystem
              ? t('view.local.systemAnnouncement.systemAnnouncementDetails')
              : t('view.local.systemAnnouncement.gameAnnouncementDetails')
          }
          content={shown.context || shown.content}
          author={shown.gameName}
          date={shown.publishTime}
          timezone={timezone}
          onClose={() => setShown(undefined)}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
