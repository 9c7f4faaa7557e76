/*
 * Lists the articles for one question under the title that the page before handed on. The articles
 * come with their HTML, so pressing one sends no request: it goes into state and opens in a modal.
 * The modal stands beside the list, which stays mounted beneath it and is there again after
 * closing.
 */
import { useState } from 'react';
import type { HelpArticle } from '@/api/helpCenter';
import { FullModal } from '@/common/components/modal/FullModal';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { paramsOf } from '@/core/navigation/convertHistory';
import { wholeList } from '@/core/wholeList';
import { SiteText } from '../SiteText';
import { HelpCenterContainer } from '../settingsContainers';
import { HelpPage } from './HelpPage';

/** The articles that answer one question. */
function HelpDetails({ store }: ScreenProps<typeof HelpCenterContainer>) {
  const { history, getHelpDetail } = store;
  // Parameters are read once; a missing id or title becomes an empty string, so the query and the
  // header have text to work with.
  const [{ id = '', title = '' }] = useState(() => paramsOf(history, 'helpCenterDetails'));
  const [query] = useState({ searchId: id });
  const [article, open] = useState<HelpArticle>();
  const list = usePagedList(
    wholeList<typeof query, { list?: HelpArticle[] }, HelpArticle>(getHelpDetail, (answer) => answer?.list),
    { opensWith: query },
  );
  return (
    <>
      <HelpPage title={title} isInner list={list} labelOf={({ helpTitle }) => helpTitle} onPress={open} />
      {article ? (
        <FullModal title={article.helpTitle} onClose={() => open(undefined)}>
          <SiteText text={article.helpContent} />
        </FullModal>
      ) : null}
    </>
  );
}

export default HelpCenterContainer(HelpDetails);
