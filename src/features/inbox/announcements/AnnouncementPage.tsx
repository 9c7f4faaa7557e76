/*
 * Shows the games' and the site's announcements as two pages under tabs. It counts the visits of
 * each page, and that count decides whether a page may load and when it is built anew.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { InboxPager } from '../InboxPager';
import { AnnouncementContainer } from '../inboxContainers';
import { AnnouncementList } from './AnnouncementList';

/** What the games and the site have announced. Each visit of a page starts afresh. */
function AnnouncementView({ store }: ScreenProps<typeof AnnouncementContainer>) {
  // The games' page is open at the start and so has one visit already; the site's has none and
  // loads nothing.
  const [{ selected, visits }, setShown] = useState({ selected: 0, visits: [1, 0] });
  // Going to the site's page makes [1, 1], and coming back [2, 1]. The count is the list's key, so
  // the new number drops the old list with its search.
  const select = (index: number) =>
    setShown((last) => ({
      selected: index,
      visits: last.visits.map((times, at) => (at === index ? times + 1 : times)),
    }));
  return (
    <InboxPager
      title={t('view.local.systemAnnouncement.latestAnnouncement')}
      angle={paramsOf(store.history, 'announcement').angle}
      tabs={[
        { title: t('view.local.systemAnnouncement.gameAnnouncement') },
        { title: t('view.local.systemAnnouncement.systemAnnouncement') },
      ]}
      selected={selected}
      onSelect={select}
      isKept={(index) => Boolean(visits[index])}
      renderPage={(index) => (
        <AnnouncementList
          key={visits[index]}
          store={store}
          isSystem={index === 1}
          isVisited={Boolean(visits[index])}
        />
      )}
    />
  );
}

export default AnnouncementContainer(AnnouncementView);
