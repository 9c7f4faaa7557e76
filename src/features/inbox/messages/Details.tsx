/*
 * Lays out one message in a scrolling page: the text itself, then the replies, then a table of
 * bets if there are some. The message and its replies go through the same small Message component,
 * and their times through messageTime with the same timezone. A message of the member's own stands
 * in a left bubble and the replies in right ones, while a system notice stands bare.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { AdvisoryDetail, RebateDetailItem } from '@/api/message';
import { LowerInset } from '@/common/components/LowerInset';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { messageTime } from '../messageTime';
import { Bubble } from './Bubble';
import { RebateDetailTable } from './RebateDetailTable';

export interface DetailsProps {
  /**
   * Drawn as plain text, so markup in it appears as it was written.
   */
  content?: string;
  /** Stands before the time. */
  author?: string;
  /** When it was sent. */
  date?: number;
  messageTitle?: string;
  /** "mine" is what the member wrote: it stands in a bubble. */
  detailType?: 'system' | 'mine';
  reply?: AdvisoryDetail['replyList'];
  /** What a notice was written for. */
  eventType?: string;
  /** The bets that a rebate was paid for. */
  detail?: readonly RebateDetailItem[] | null;
  /** The member's. All times are shown in it. */
  timezone?: string;
}

interface MessageProps {
  title?: string;
  text?: string;
  author?: string;
  /**
   * Already formatted; an empty string means that no time is known.
   */
  time: string;
}

/**
 * Author and time are joined by two spaces, and an empty one is filtered out first, so a lone time
 * has no gap before it. An empty title takes up no line.
 */
function Message({ title, text, author, time }: MessageProps) {
  return (
    <>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <Text style={styles.text}>{text}</Text>
      <Text style={styles.time}>{[author, time].filter(Boolean).join('  ')}</Text>
    </>
  );
}

/** One message in full. */
export default function Details({
  content,
  author,
  date,
  messageTitle,
  detailType = 'system',
  reply,
  eventType,
  detail,
  timezone,
}: DetailsProps) {
  const message = (
    <Message title={messageTitle} text={content} author={author} time={messageTime(date, timezone)} />
  );
  // The replies keep the order in which they came. The table and its heading need at least one
  // bet, so null and an empty list leave both out. Any event type other than the one compared
  // here, a missing one too, gets the heading for rebate differences.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {detailType === 'system' ? message : <Bubble side="left">{message}</Bubble>}
      {reply?.map(({ replyTitle, replyContent, replyTime }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: replies have no ids, and none comes in between
        <View key={index} style={styles.reply}>
          <Text style={styles.from}>{t('view.local.inbox.adminReply')}</Text>
          <Bubble side="right">
            <Message title={replyTitle} text={replyContent} time={messageTime(replyTime, timezone)} />
          </Bubble>
        </View>
      ))}
      {detail?.length ? (
        <>
          <Text style={styles.heading} role="heading" aria-level={2}>
            {eventType === 'RETURN_RABBET_SUCCESS'
              ? t('view.local.rebate.record')
              : t('view.local.rebate.rebateDifferenceRecord')}
            ：
          </Text>
          <RebateDetailTable detail={detail} timezone={timezone} />
        </>
      ) : null}
      <LowerInset />
    </ScrollView>
  );
}

/**
 * Worked out once as the module loads, like the styles below, and not on each render.
 */
const TEXT = onPage(AppTheme.MAIN_TXT_COLOR);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  content: { padding: 15 },
  title: { marginBottom: 4, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: TEXT },
  text: { fontSize: 14, lineHeight: 25, color: TEXT },
  time: { marginTop: 15, fontSize: 12, textAlign: 'right', color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  reply: { marginTop: 20 },
  from: {
    marginBottom: 8,
    fontSize: 14,
    textAlign: 'right',
    color: onPage(AppTheme.INBOX_DETAIL_APPLY ?? AppTheme.MAIN_TXT_COLOR),
  },
  heading: { marginTop: 25, marginBottom: 10, fontSize: 14, color: TEXT },
});
