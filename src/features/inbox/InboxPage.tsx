import { type ReactElement, useEffect, useRef, useState } from 'react';
import { greetOnce } from '@/common/tools/greetOnce';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { InboxPager } from './InboxPager';
import { InboxContainer } from './inboxContainers';
import { MineMessageTab, SystemMessageTab } from './messages/messageTabs';
import { SendMessageTab } from './send/SendMessageTab';
import { useUnreadCounts } from './useUnreadCounts';

const greet = greetOnce('010');

const pages: ((selected: number) => ReactElement)[] = [
  (selected) => <SystemMessageTab selected={selected} />,
  (selected) => <MineMessageTab selected={selected} />,
  (selected) => <SendMessageTab selected={selected} />,
];

/** What the site wrote to the member, what the member wrote to the site, and room to write more. */
function InboxView({ store }: ScreenProps<typeof InboxContainer>) {
  const [selected, setSelected] = useState(0);
  const { notices, messages } = useUnreadCounts(store);
  const isGuest = Boolean(store.user.guestPlayer);
  useEffect(() => greet(isGuest), [isGuest]);
  /** What the member has typed on a page is still there when they come back to it. */
  const seen = useRef(new Set<number>());
  seen.current.add(selected);
  return (
    <InboxPager
      title={t('view.local.inbox.mainTitle')}
      angle={paramsOf(store.history, 'inbox').angle}
      tabs={[
        { title: t('view.local.inbox.systemTab'), count: notices },
        { title: t('view.local.inbox.myTab'), count: messages },
        { title: t('view.local.inbox.sendTab') },
      ]}
      selected={selected}
      onSelect={setSelected}
      isKept={(index) => seen.current.has(index)}
      renderPage={(index) => pages[index]?.(selected)}
    />
  );
}

export default InboxContainer(InboxView);
