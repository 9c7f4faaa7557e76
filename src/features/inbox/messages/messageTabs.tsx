/*
 * Builds two tabs of the inbox on one shared MessagePage: the site's notices and the member's own
 * enquiries. Each view turns the store of its container into what that page takes: a source of
 * first and further messages, a card for each message, a way to fetch its detail, and calls to
 * mark as read and to remove. The selected number decides which of them is shown, 0 for notices
 * and 1 for enquiries.
 */
import { useMemo } from 'react';
import type { AdvisoryMessages, SystemNotices } from '@/api/message';
import type { ScreenProps } from '@/containers/createContainer';
import type { CallOptions } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { MineMessageContainer, SystemMessageContainer } from '../inboxContainers';
import { messageTime } from '../messageTime';
import { MessagePage } from './MessagePage';

interface Own {
  /** The page of the inbox that shows. */
  selected: number;
}
type Notice = NonNullable<SystemNotices['list']>[number];
type Enquiry = NonNullable<AdvisoryMessages['dataList']>[number];

function SystemMessageView({ store }: ScreenProps<typeof SystemMessageContainer, Own>) {
  const { timezone } = store.user;
  const { getSiteSysNotice, pagingFn, getSiteSysNoticeDetail } = store;
  // Memoised so that source, cardOf and getDetail stay the same objects between renders. They
  // change only with the store's functions or with the timezone, which cardOf needs for its dates.
  const kind = useMemo(
    () => ({
      source: { first: getSiteSysNotice, next: pagingFn },
      // A notice without a read flag gets show: true, just like one whose flag is false.
      cardOf: ({ title, publishTime, read }: Notice) => ({
        title,
        date: messageTime(publishTime, timezone),
        show: !read,
      }),
      getDetail: ({ searchId }: Notice, options: CallOptions) =>
        getSiteSysNoticeDetail({ searchId }, options),
    }),
    [getSiteSysNotice, pagingFn, getSiteSysNoticeDetail, timezone],
  );
  return (
    <MessagePage
      {...kind}
      isShown={store.selected === 0}
      detailTitle={t('view.local.inbox.systemDetailTitle')}
      detailOf={(notice) =>
        notice && {
          content: notice.content,
          date: notice.publishTime,
          eventType: notice.eventType,
          detail: notice.detail,
          timezone,
        }
      }
      markRead={store.setSiteSysNoticeStatus}
      remove={store.setDeleteSiteSysNotice}
    />
  );
}

function MineMessageView({ store }: ScreenProps<typeof MineMessageContainer, Own>) {
  const { timezone } = store.user;
  const { getAdvisoryMessage, pagingFn, getAdvisoryMessageDetail } = store;
  // The same three parts as for notices, filled from an enquiry's own fields: here id, not
  // searchId, asks for the detail.
  const kind = useMemo(
    () => ({
      source: { first: getAdvisoryMessage, next: pagingFn },
      cardOf: ({ advisoryTitle, advisoryTime, read }: Enquiry) => ({
        title: advisoryTitle,
        date: messageTime(advisoryTime, timezone),
        show: !read,
      }),
      getDetail: ({ id }: Enquiry, options: CallOptions) => getAdvisoryMessageDetail({ id }, options),
    }),
    [getAdvisoryMessage, pagingFn, getAdvisoryMessageDetail, timezone],
  );
  return (
    <MessagePage
      {...kind}
      isShown={store.selected === 1}
      detailTitle={t('view.local.inbox.mineDetailTitle')}
      detailOf={(messages) => {
        // This detail comes as a list, of which only the first entry is shown. No list or an empty
        // one leaves message undefined, and that is handed on in place of a detail.
        const [message] = messages ?? [];
        return (
          message && {
            content: message.advisoryContent,
            date: message.advisoryTime,
            reply: message.replyList,
            messageTitle: message.advisoryTitle,
            detailType: 'mine',
            timezone,
          }
        );
      }}
      markRead={store.setSelectAdvisoryMessageIds}
      remove={store.setDeleteAdvisoryMessage}
    />
  );
}

/** What the site wrote to the member. */
export const SystemMessageTab = SystemMessageContainer<Own>(SystemMessageView);
/** What the member wrote to the site, with its replies. */
export const MineMessageTab = MineMessageContainer<Own>(MineMessageView);
