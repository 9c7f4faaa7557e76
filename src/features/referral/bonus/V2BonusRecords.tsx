/*
 * Lists one of two kinds of record with a filter bar above. Time and type are local choices; a
 * press on search turns them into a query for the paged list. The columns follow the type at once,
 * whereas rows change with a search, which is why a switch of type empties the list first.
 */
import { useMemo, useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { wholeList } from '@/core/wholeList';
import { PageRecords } from '../records/PageRecords';
import { type Choice, RecordFilterBar } from '../records/RecordFilterBar';
import { type Span, spanOf } from '../records/spans';
import { AllPersonRecommendV2Container } from '../referralContainers';
import { type BonusType, bonusColumns } from './bonusColumns';
import { spanChoices } from './spanChoices';

/** What was settled, or how far each friend is. */
function BonusRecordsView({ store, redux }: ScreenProps<typeof AllPersonRecommendV2Container>) {
  const { timezone } = redux.config;
  const [time, setTime] = useState<Span>('all');
  const [type, setType] = useState<BonusType>('0');
  const types: Choice<BonusType>[] = [
    { value: '0', label: t('view.container.allPersonRecommendV2.bonusSettlement') },
    { value: '1', label: t('view.container.allPersonRecommendV2.playerDetail') },
  ];
  /** Made when it is asked: the page may stay open past midnight. */
  const query = () => ({ ...spanOf(time, timezone), type });
  // Made once by the state initialiser, so the list keeps the same source through later renders.
  const [source] = useState(() => wholeList(store.getV2BonusRecords, (data) => data?.records));
  const list = usePagedList(source, { opensWith: query() });
  // The goal arrives with the records, so the friends' columns are made again when an answer
  // brings another one.
  const goal = list.data?.effectiveGoal;
  const columns = useMemo(() => bonusColumns(type, goal), [type, goal]);
  return (
    <>
      <RecordFilterBar
        times={type === '0' ? spanChoices() : spanChoices('today', 'yesterday')}
        time={time}
        onTime={setTime}
        types={types}
        type={type}
        onType={(next) => {
          // The old rows have other fields than the new columns read, so they go before the type
          // changes.
          list.clear();
          setType(next);
          // Type "1" offers today and yesterday alone; a time kept from type "0", such as "all",
          // would have no choice in the bar.
          setTime(next === '0' ? 'all' : 'today');
        }}
        onSearch={() => void list.search(query())}
      />
      <PageRecords list={list} columns={columns} timezone={timezone} />
    </>
  );
}

export const V2BonusRecords = AllPersonRecommendV2Container(BonusRecordsView);
