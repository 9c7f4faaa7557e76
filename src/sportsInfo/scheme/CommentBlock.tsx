/*
 * Shows the comments, at first cut to a few with a button for the rest, then as a paged list. The
 * cut rows are plain views without paging; PagedRows takes over after the press, or from the start
 * if there is nothing to cut. Both ways draw a row through the same function, so a comment looks
 * and acts alike in either.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { NoData } from '../infoWidgetKit/NoData';
import { PagedRows } from '../infoWidgetKit/PagedRows';
import type { CommentRecord } from '../request/records';
import { theme } from '../theme/infoTheme';
import { CommentRow } from './CommentRow';
import type { useComments } from './useComments';

/** So many show until the reader asks for all. */
const FEW = 5;

/**
 * Taken from what useComments returns, so a change of its types shows here when compiling.
 */
interface Props extends Pick<ReturnType<typeof useComments>, 'list' | 'total' | 'like'> {
  onPick: (comment: CommentRecord) => void;
}

export function CommentBlock({ list, total, like, onPick }: Props) {
  // Goes from false to true and never back while the block is mounted.
  const [showsAll, showAll] = useState(false);
  // Six loaded rows are cut to five; five are not cut. Nor is an empty list, which leaves it to
  // PagedRows to show the notice for no comments. The test counts loaded rows, while the button
  // names total.
  const isCut = !showsAll && list.rows.length > FEW;
  // The cut begins at the first row, so index 0 means the same comment in both views.
  const draw = (comment: CommentRecord, index: number) => (
    <CommentRow
      comment={comment}
      isFirst={index === 0}
      onPress={() => onPick(comment)}
      onLike={() => like(comment)}
    />
  );
  return (
    <View style={styles.block}>
      <Text style={styles.title} role="heading" aria-level={3}>
        {t('view.info.program.allComments')}
      </Text>
      {isCut ? (
        <>
          {list.rows.slice(0, FEW).map((comment, index) => (
            <View key={comment.id}>{draw(comment, index)}</View>
          ))}
          <AppPressable style={styles.all} onPress={() => showAll(true)}>
            <Text style={styles.allText}>{`查看全部${total}则评论`}</Text>
          </AppPressable>
        </>
      ) : (
        <PagedRows
          list={list}
          rowHeight={78}
          isUneven
          renderRow={draw}
          empty={<NoData height={200} label={t('view.info.program.noCommentYet')} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 12, padding: 12, borderRadius: 14, backgroundColor: theme.themes_17 },
  title: { marginBottom: 4, fontSize: 15, fontWeight: 'bold', color: theme.themes_15 },
  all: { height: 44, alignItems: 'center', justifyContent: 'center' },
  allText: { fontSize: 13, color: theme.themes_2 },
});
