/*
 * Binds the shared follow store to the anchor calls: a press follows or unfollows, a doubtful
 * state is read from the anchor's own record, and only code '0' counts as agreement.
 */
import { AnchorService } from '../infoPageServices/AnchorService';
import { createFollows } from './createFollows';

const FOLLOWED = '关注成功';
const UNFOLLOWED = '取消关注成功';

/** The anchors whom the member follows. */
export const anchorFollows = createFollows({
  send: (id, isFollowed) => AnchorService[isFollowed ? 'focusAnchorFn' : 'cancelAnchorFn'](id),
  ask: async (id) => (await AnchorService.getAnchorInfoFn(id, { isBackground: true }))?.data?.userIsFans,
  accepts: ({ code }) => code === '0',
  done: (isFollowed) => (isFollowed ? FOLLOWED : UNFOLLOWED),
});
