/*
 * Keeps the comments of one tip as a paged list and offers liking and publishing on top of it.
 * Both actions go through one step and touch the list only after the site has accepted them: a
 * like edits the row in place, while a new comment loads the list again.
 */
import { useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { Toast } from '../infoWidgetKit/Toast';
import { ProgramContainer } from '../request/infoContainers';
import type { CommentRecord } from '../request/records';
import { asMember } from '../signIn';

const { getCommentList, setComment, setLiked } = ProgramContainer.store;
const source = infoPages<{ schemeInfoId: number | string }, CommentRecord>(getCommentList, {
  key: ({ id }) => id,
});

/** What members say about a tip. */
export function useComments(schemeInfoId: number | string) {
  const list = usePagedList(source, { opensWith: { schemeInfoId }, tell });
  const [step] = useState(() => createStep(undefined, Toast));
  // The site's total also counts comments on pages not loaded yet; until it is known, the loaded
  // rows are counted.
  return {
    list,
    total: list.data?.paging?.totalCount ?? list.rows.length,
    like: (comment: CommentRecord) =>
      asMember(async () => {
        if (!(await step(() => setLiked({ id: comment.id })))) return;
        // Only the matching row is replaced, and a missing count becomes 1.
        list.edit((rows) =>
          rows.map((row) =>
            row.id === comment.id ? { ...row, isLike: true, likeCount: Number(row.likeCount ?? 0) + 1 } : row,
          ),
        );
      }),
    /** Tells whether the site has taken the comment; the list shows it a moment later. */
    publish: async (content: string, replyTo: string | null = null): Promise<boolean> => {
      if (!(await step(() => setComment({ messageId: schemeInfoId, content, replyTo })))) return false;
      // Not awaited, so the caller learns of the success at once, while the message waits for the
      // refreshed list.
      void list.refresh().then(() => Toast.success(t('view.info.program.commentSucc')));
      return true;
    },
  };
}
