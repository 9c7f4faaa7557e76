/*
 * Runs one kind of messages: it lists them, opens one in a modal, marks the unread ones as read
 * and deletes those listed. What differs between kinds comes in as props, while the paged list and
 * a single step runner are shared by all the actions here. Changes that the server accepted, and
 * each closing of a message, emit unReadCount and load the list again. A newMessages event reloads
 * it too.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessageIds } from '@/api/message';
import type { Id } from '@/api/types';
import { showSuccess } from '@/common/components/form/showSuccess';
import { LowerInset } from '@/common/components/LowerInset';
import { alert } from '@/common/components/modal/alert';
import { usePagedList } from '@/common/components/records/usePagedList';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import type { ApiEnvelope, CallOptions } from '@/core/http/types';
import { withData } from '@/core/http/withData';
import { t } from '@/core/i18n/i18n';
import type { PageSource } from '@/core/pagedList';
import { InboxButtonBar } from '../InboxButtonBar';
import type { DetailsProps } from './Details';
import { DetailsModal } from './DetailsModal';
import type { MessageFields } from './MessageCard';
import { MessageList } from './MessageList';

type Answer<Data = unknown> = Promise<ApiEnvelope<Data> | undefined>;

/** All that one kind of messages has of its own. Its functions never change while the page is open. */
interface MessageKind<Data, Row, Detail> {
  /**
   * The page knows a single query, 'all', so searching again means starting from the first page.
   */
  source: PageSource<'all', Data, Row>;
  cardOf: (row: Row) => MessageFields;
  getDetail: (row: Row, options: CallOptions) => Answer<Detail>;
  detailTitle: string;
  /** Nothing where the server has no such message any more. */
  detailOf: (data: Detail | undefined) => DetailsProps | undefined;
  markRead: (ids: MessageIds) => Answer;
  remove: (ids: MessageIds) => Answer;
}

interface Props<Data, Row, Detail> extends MessageKind<Data, Row, Detail> {
  isShown: boolean;
}

/** A page of the inbox that lists messages. */
export function MessagePage<Data, Row extends { id: Id; read: boolean }, Detail>({
  isShown,
  source,
  cardOf,
  getDetail,
  detailTitle,
  detailOf,
  markRead,
  remove,
}: Props<Data, Row, Detail>) {
  const list = usePagedList(source);
  const { rows, search, refresh, clear, edit } = list;
  // Made once through the initialiser, so that opening, marking and deleting share one runner and
  // open keeps its identity between renders.
  const [step] = useState(() => createStep());
  const [shown, setShown] = useState<DetailsProps | 'loading'>();
  /** Ends the wait for a message that is closed before it has come. */
  const giveUp = useRef<() => void>(undefined);

  // Asks again each time the page comes into view, not just the first time.
  useEffect(() => {
    if (isShown) void search('all');
  }, [isShown, search]);
  // The function that on returns ends the subscription, and the effect hands it back as its
  // clean-up. The page listens while it is hidden, too.
  useEffect(() => appEvents.on('newMessages', () => void refresh()), [refresh]);

  // Kept stable because the list builds its row renderer from it; a new function on each render
  // would make a new renderer each time.
  const open = useCallback(
    (row: Row) => {
      const ask = async () => {
        // Called off, it can't fail any more when nobody waits for it.
        const call = new AbortController();
        // Settles when the member closes the modal, so the race below ends even if the call
        // doesn't. Code '0' without data makes the closing count as a success with nothing to
        // show, not as a failure.
        const closed = new Promise<ApiEnvelope<Detail>>((end) => {
          giveUp.current = () => {
            call.abort();
            end({ code: '0' });
          };
        });
        // Stays undefined when the answer is refused, the call throws or the modal is closed
        // early; the finally block then takes the modal away instead of leaving it loading.
        let details: DetailsProps | undefined;
        setShown('loading');
        try {
          const asked = getDetail(row, { opts: { signal: call.signal } });
          // The first to settle wins: an answer that comes after the closing is dropped and can't
          // replace a message opened since.
          const answer = await Promise.race([withData(asked, detailOf), closed]);
          if (answer?.code === '0') details = detailOf(answer.data);
          return answer;
        } finally {
          setShown(details);
        }
      };
      // A veil would keep the member here for as long as the message takes.
      void step(ask, { veil: false });
    },
    [step, getDetail, detailOf],
  );
  const close = () => {
    // For a message that has already come this does nothing visible, since its race is over.
    giveUp.current?.();
    setShown(undefined);
    appEvents.emit('unReadCount');
    void refresh();
  };

  const unread = rows.filter(({ read }) => !read);
  // Called without a separator, join puts commas between: rows 1 and 3 give '1,3'.
  const idsOf = (chosen: readonly Row[]) => ({ ids: chosen.map(({ id }) => id).join() });
  const setRead = async () => {
    if (!(await step(() => markRead(idsOf(unread))))) return;
    // The rows are matched by id against the list as it is now, so rows that came in during the
    // call keep their own state. They turn read at once, before the refresh has answered.
    edit((current) =>
      current.map((row) => (unread.some(({ id }) => id === row.id) ? { ...row, read: true } : row)),
    );
    appEvents.emit('unReadCount');
    void refresh();
    void showSuccess(t('view.container.inbox.setReadSuccessful'), 1.5);
  };
  const deleteAll = async () => {
    // Sends the ids of the rows loaded so far; messages on pages that weren't fetched aren't among
    // them.
    if (!(await step(() => remove(idsOf(rows))))) return;
    appEvents.emit('unReadCount');
    // They are gone, also if those that follow them don't come.
    clear();
    void search('all');
    void showSuccess(t('view.container.inbox.messageDeletedSuccessfully'), 1.5);
  };

  return (
    <View style={styles.page}>
      <MessageList list={list} cardOf={cardOf} badgeText="new" onPressFn={open} />
      {rows.length ? (
        <>
          <InboxButtonBar
            leftContent={t('view.local.inbox.deleteAll')}
            rightContent={t('view.local.inbox.setReed')}
            rightDisabled={!unread.length}
            onLeftClick={() =>
              alert({
                content: t('view.container.inbox.confirmDelete'),
                onRightClick: () => void deleteAll(),
              })
            }
            onRightClick={() => void setRead()}
          />
          <LowerInset />
        </>
      ) : null}
      {shown ? (
        <DetailsModal
          {...(shown === 'loading' ? { isLoading: true } : shown)}
          title={detailTitle}
          onClose={close}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
