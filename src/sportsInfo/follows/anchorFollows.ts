import { AnchorService } from '../infoPageServices/AnchorService';
import { createFollows } from './createFollows';

const FOLLOWED = '关注成功';
const UNFOLLOWED = '取消关注成功';

/** The anchors whom the member follows. */
export const anchorFollows = createFollows({
  send: (id, isFollowed) => AnchorService[isFollowed ? 'focusAnchorFn' : 'cancelAnchorFn'](id),
  accepts: ({ code }) => code === '0',
  done: (isFollowed) => (isFollowed ? FOLLOWED : UNFOLLOWED),
});
