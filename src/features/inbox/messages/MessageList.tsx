import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { RecordList } from '@/common/components/records/RecordList';
import type { ShownList } from '@/common/components/records/usePagedList';
import { t } from '@/core/i18n/i18n';
import { CARD_HEIGHT, MessageCard, type MessageFields } from './MessageCard';

interface Props<Query, Data, Row> {
  list: ShownList<Query, Data, Row>;
  /** What a card shows of a row. Keep it the same while the rows should stay as they are. */
  cardOf: (row: Row) => MessageFields;
  /** Marks unread messages; without it they are told only by how strong they are. */
  badgeText?: string;
  /** Keep it the same, too. */
  onPressFn: (row: Row) => void;
}

/** Messages of any kind, as they come page by page. */
export function MessageList<Query, Data, Row>({
  list,
  cardOf,
  badgeText,
  onPressFn,
}: Props<Query, Data, Row>) {
  const drawRow = useCallback(
    (row: Row) => <MessageCard {...cardOf(row)} badgeText={badgeText} onClick={() => onPressFn(row)} />,
    [cardOf, badgeText, onPressFn],
  );
  return (
    <RecordList
      list={list}
      rowHeight={CARD_HEIGHT}
      renderRow={drawRow}
      empty={<ListEmpty text={t('view.local.inbox.nodata')} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 5 } });
