/*
 * Lists friends with a filter for time and for whether they count as valid. The chosen values are
 * sent when search is pressed, not when they change. Each answer also carries the site's settings,
 * from which the columns are made.
 */
import { useMemo, useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { wholeList } from '@/core/wholeList';
import { PageRecords } from '../records/PageRecords';
import { RecordFilterBar } from '../records/RecordFilterBar';
import { type Span, spanOf } from '../records/spans';
import { AllPersonRecommendV2Container } from '../referralContainers';
import { rewardColumns } from './bonusColumns';
import { spanChoices } from './spanChoices';

/** The member's friends, and what each has reached of what makes them count. */
function RewardRecordsView({ store, redux }: ScreenProps<typeof AllPersonRecommendV2Container>) {
  const { timezone } = redux.config;
  const [time, setTime] = useState<Span>('all');
  // "0" asks for all friends, "1" for the valid ones, "2" for the others.
  const [type, setType] = useState('0');
  /** Made when it is asked: the page may stay open past midnight. */
  const query = () => ({ ...spanOf(time, timezone), type });
  // The initialiser runs once, which keeps one source for the life of the component. The second
  // function says where the rows lie in the answer.
  const [source] = useState(() => wholeList(store.getV2RewardRecords, (data) => data?.detail));
  const list = usePagedList(source, { opensWith: query() });
  // Before the first answer there are no settings, so the table starts with the account and the
  // registration time alone.
  const columns = useMemo(() => rewardColumns(list.data), [list.data]);
  return (
    <>
      <RecordFilterBar
        times={spanChoices()}
        time={time}
        onTime={setTime}
        types={[
          { value: '0', label: t('view.container.allPersonRecommendV2.all') },
          { value: '1', label: t('view.local.nationalPromotion.isValidPlayer') },
          { value: '2', label: t('view.local.nationalPromotion.isNotValidPlayer') },
        ]}
        type={type}
        onType={(next) => {
          // Rows of the former type would otherwise stand under the new choice until the next
          // search. The time can stay, since every type here offers the same spans.
          list.clear();
          setType(next);
        }}
        onSearch={() => void list.search(query())}
      />
      <PageRecords list={list} columns={columns} timezone={timezone} />
    </>
  );
}

export const V2RewardRecords = AllPersonRecommendV2Container(RewardRecordsView);
