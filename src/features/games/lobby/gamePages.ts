/*
 * Pages through a provider's games twenty at a time: pagedList turns a question and a page number
 * into a request, takes rows and total from the answer, and knows a game by its gameId.
 */
import type { ProviderQuery } from '@/api/gameTypes';
import { HttpApiMap } from '@/api/HttpApiMap';
import { paging } from '@/api/paging';
import type { Id } from '@/api/types';
import { pagedList } from '@/core/pagedList';

const PAGE_SIZE = 20;

/** A provider's games, those in one tab of it, with this in their name. */
export interface GameQuestion {
  provider: ProviderQuery;
  tag: Id;
  name: string;
}

export const gamePages = () =>
  pagedList({
    pageSize: PAGE_SIZE,
    // Tag 0 is sent as an empty tagId; other tags go as they are.
    ask: (page, { provider, tag, name }: GameQuestion) =>
      HttpApiMap.origin.getCasinoGame({
        ...provider,
        ...paging(page, PAGE_SIZE),
        'search.name': name,
        tagId: tag === 0 ? '' : tag,
      }),
    read: (data) => ({ rows: data?.casinoGames, total: data?.page?.totalCount }),
    key: ({ gameId }) => gameId,
  });
