import type { ComponentProps } from 'react';
import { RecordList } from '@/common/components/records/RecordList';
import { InnerLoading } from './InnerLoading';
import { ListFooter } from './ListFooter';
import { LoadFailed } from './LoadFailed';
import { NoData } from './NoData';

const look = { Loading: InnerLoading, Failed: LoadFailed, Footer: ListFooter };

/** The app's list of records in the package's look: a page of its own for a list that comes in pages. */
export function InfoList<Query, Data, Row>(
  props: Omit<ComponentProps<typeof RecordList<Query, Data, Row>>, 'look'>,
) {
  return <RecordList empty={<NoData />} {...props} look={look} />;
}
