import { useState } from 'react';
import { type ShownList, usePagedList } from '@/common/components/records/usePagedList';
import { createStep } from '@/core/createStep';
import { type AnchorPost, AnchorService } from '../infoPageServices/AnchorService';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { Toast } from '../infoWidgetKit/Toast';
import type { InfoPage } from '../request/records';
import { sharedPosts } from '../sharedRows';
import { asMember, useSignedIn } from '../signIn';

export interface PostQuery {
  anchorId?: number | string;
  /** "YYYY-MM-DD"; the last day is not part of it. */
  beginTime?: string;
  endTime?: string;
}

export interface Posts {
  list: ShownList<PostQuery, InfoPage<AnchorPost>, AnchorPost>;
  /** Likes a post, or takes that back. */
  like: (post: AnchorPost) => void;
}

const newSource = () =>
  infoPages<PostQuery, AnchorPost>(AnchorService.getAnchorDynamicListFn, { key: ({ id }) => id });

/** What anchors post, all of them or one. */
export function usePosts(opensWith: PostQuery): Posts {
  // A source knows one list only, and an anchor's page opens over the page of all.
  const [source] = useState(newSource);
  const list = usePagedList(source, { opensWith, tell });
  useSignedIn(list.refresh);
  sharedPosts.useIn(list.edit);
  const [step] = useState(() => createStep(undefined, Toast));
  const like = (post: AnchorPost) =>
    asMember(async () => {
      const isLiked = post.likeStatus === '0';
      if (!(await step(() => AnchorService.likeOrNotLike(isLiked, post.id)))) return;
      const likeTotal = Number(post.likeTotal ?? 0) + (isLiked ? 1 : -1);
      sharedPosts.change({ ...post, likeStatus: isLiked ? '1' : '0', likeTotal });
    });
  return { list, like };
}
