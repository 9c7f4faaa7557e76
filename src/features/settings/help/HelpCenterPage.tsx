/*
 * Opens the help centre with its list of topics and leads from each to its questions by id. The
 * answer is itself the list, so it is passed on as it is.
 */
import type { HelpEntry } from '@/api/helpCenter';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { wholeList } from '@/core/wholeList';
import { HelpCenterContainer } from '../settingsContainers';
import { HelpPage } from './HelpPage';

/**
 * There is nothing to narrow the topics by. One constant outside the component gives the list the
 * same query on each render.
 */
const ALL = {};

/** The topics that the site has help for. */
function HelpCenter({ store }: ScreenProps<typeof HelpCenterContainer>) {
  const { history, getHelpFirstType } = store;
  const list = usePagedList(
    wholeList<object, HelpEntry[], HelpEntry>(getHelpFirstType, (topics) => topics),
    { opensWith: ALL },
  );
  return (
    <HelpPage
      title={t('view.local.helpCenter.title')}
      list={list}
      labelOf={({ name }) => name}
      onPress={({ id }) => history.push('helpCenterCategory', { id })}
    />
  );
}

export default HelpCenterContainer(HelpCenter);
