import type { Id, Paging } from './types';

/** The fields by which most lists are asked for a page. */
export const paging = (pageNumber: Id, pageSize: Id): Paging => ({
  'paging.pageNumber': pageNumber,
  'paging.pageSize': pageSize,
});

/** For a list that is wanted whole. */
export const WHOLE_LIST = paging('1', '5000');
