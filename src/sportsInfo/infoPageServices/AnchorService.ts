import type { CallOptions } from '@/core/http/types';
import { AnchorContainer } from '../request/infoContainers';
import type {
  AnchorDynamicRecord,
  AnchorLiveRecord,
  AnchorProfileRecord,
  AnchorRoomRecord,
  InfoAnswer,
  LiveAnswer,
} from '../request/records';
import type { InfoPageCall } from './infoPages';
import { endLiveSession, type LiveSession, liveSession } from './liveSession';

const store = AnchorContainer.store;

type Id = number | string;

type SiteCall<Model> = (session: LiveSession) => Promise<LiveAnswer<Model> | undefined>;

/** A call on the live-streaming site, with its answer in the shape that the package's lists read. */
async function send<Model>(call: SiteCall<Model>, own?: CallOptions) {
  const session = await liveSession(own);
  const answer = session && (await call({ ...session, options: { ...own, ...session.options } }));
  if (!session || !answer) return undefined;
  const { success = false, model, message, paging } = answer;
  // The site doesn't say whether it has forgotten us or has another reason.
  if (!success) await endLiveSession(session);
  const { imgRoot, isWhole } = session;
  return { code: success ? '0' : '1', success, data: model, message, paging, imgRoot, isWhole };
}

/** A question may be asked twice: of a session that has grown old the site tells by refusing. */
async function ask<Model>(call: SiteCall<Model>, own?: CallOptions): ReturnType<typeof send<Model>> {
  const answer = await send(call, own);
  return answer && !(answer.success && answer.isWhole) ? ((await send(call, own)) ?? answer) : answer;
}

const rooted = (root: string, path: string | undefined) => (path ? root + path : '');

/** A post as the pages show it. */
export interface AnchorPost extends Omit<AnchorDynamicRecord, 'dynamicUrls'> {
  pictures: readonly string[];
}

const postOf =
  (imgRoot: string) =>
  ({ dynamicUrls, ...post }: AnchorDynamicRecord): AnchorPost => ({
    ...post,
    avatarUrl: rooted(imgRoot, post.avatarUrl),
    pictures: (dynamicUrls || '')
      .split(',')
      .filter(Boolean)
      .map((path) => (path.startsWith('http') ? path : imgRoot + path)),
  });

const listed = <Row, Shown>(
  answer: Awaited<ReturnType<typeof ask<Row[]>>>,
  show: (imgRoot: string) => (row: Row) => Shown,
) =>
  answer && {
    ...answer,
    data: { list: (answer.data ?? []).map(show(answer.imgRoot)), paging: answer.paging },
  };

/** Anchors, their matches, rooms and posts. */
export const AnchorService = {
  /** Matches that anchors stream. The site's own line knows them. */
  getAnchorLiveListFn: (async (query, own?: CallOptions) => {
    const answer = await store.getAnchorLiveList(query, own);
    return answer && { ...answer, code: answer.success ? '0' : '1' };
  }) satisfies InfoPageCall<AnchorLiveRecord>,

  getHomeRoomListFn: (async (query, own?: CallOptions) =>
    listed(
      await ask(
        ({ sitePath, options, navListId }) =>
          store.getHomeRoomList(sitePath, { navigate1: navListId, ...query }, options),
        own,
      ),
      (imgRoot) => (room: AnchorRoomRecord) => ({ ...room, avatarUrl: rooted(imgRoot, room.avatarUrl) }),
    )) satisfies InfoPageCall<AnchorRoomRecord>,

  getAnchorDynamicListFn: (async (query) =>
    listed(
      await ask(({ sitePath, options }) => store.getAnchorDynamicList(sitePath, query, options)),
      postOf,
    )) satisfies InfoPageCall<AnchorPost>,

  getMostLikeFn: async (): Promise<AnchorPost[]> =>
    listed(await ask(({ sitePath, options }) => store.getMostLike(sitePath, {}, options)), postOf)?.data
      .list ?? [],

  getAnchorInfoFn: async (
    anchorId: Id,
    own?: CallOptions,
  ): Promise<InfoAnswer<AnchorProfileRecord> | undefined> => {
    const answer = await ask(
      ({ sitePath, options }) => store.getAnchorInfo(sitePath, { anchorId }, options),
      own,
    );
    if (!answer?.data) return answer;
    const { avatarUrl, coverImage, ...profile } = answer.data;
    const [avatar, cover] = [avatarUrl, coverImage].map((path) => rooted(answer.imgRoot, path));
    return { ...answer, data: { ...profile, avatarUrl: avatar, coverImage: cover } };
  },

  // What changes something is sent once. After a refusal the next press finds a new session.
  likeOrNotLike: (like: boolean, dynamicId: Id) =>
    send(({ sitePath, options }) =>
      (like ? store.likeDynamic : store.unLikeDynamic)(sitePath, { dynamicId }, options),
    ),
  focusAnchorFn: (anchorId: Id) =>
    send(({ sitePath, options }) => store.focus(sitePath, { anchorId }, options)),
  cancelAnchorFn: (anchorId: Id) =>
    send(({ sitePath, options }) => store.cancelFocus(sitePath, { anchorId }, options)),
};
