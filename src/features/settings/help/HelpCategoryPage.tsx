/*
 * Lists the questions of one help topic, whose id comes from the navigation parameters. Pressing
 * one leads to its articles and hands on its name, so the next page has a title before its answer
 * arrives.
 */
import { useState } from 'react';
import type { HelpEntry } from '@/api/helpCenter';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { paramsOf } from '@/core/navigation/convertHistory';
import { wholeList } from '@/core/wholeList';
import { HelpCenterContainer } from '../settingsContainers';
import { HelpPage } from './HelpPage';

interface Topic {
  name?: string;
  list?: HelpEntry[];
}

/** The questions of one topic. */
function HelpCategory({ store }: ScreenProps<typeof HelpCenterContainer>) {
  const { history, getSecondType } = store;
  // Read once, at the first render, so that the query stays the same object for as long as the
  // page lives.
  const [query] = useState(() => ({ searchId: paramsOf(history, 'helpCenterCategory').id ?? '' }));
  const list = usePagedList(
    wholeList<typeof query, Topic, HelpEntry>(getSecondType, (topic) => topic?.list),
    { opensWith: query },
  );
  return (
    <HelpPage
      title={list.data?.name ?? ''}
      isInner
      list={list}
      labelOf={({ name }) => name}
      onPress={({ id, name }) => history.push('helpCenterDetails', { id, title: name })}
    />
  );
}

export default HelpCenterContainer(HelpCategory);
