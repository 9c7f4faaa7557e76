/*
 * Feeds the readers of `read` with ill-typed answers, one row for each case: its name, the reader,
 * what was sent and what must be left of it. Since the readers are pure functions, the rows need
 * no set-up and no order.
 */
import { read } from './read';

test.each([
  ['rows that are none', read.expertPage, { list: [null, { id: 2 }, 'x'] }, { list: [{ id: 2 }] }],
  ['a record for a list', read.schemePage, { list: { id: 2 } }, { list: [] }],
  ['a record for a list alone', read.providers, { apiId: 3 }, []],
  [
    'a record for a list in a row',
    read.providers,
    [{ apiId: 3, apiName: 5, list: {} }],
    [{ apiId: 3, apiName: '5', list: [] }],
  ],
  ['numbers for texts', read.rooms, [{ anchorId: 5, showStatus: 0 }], [{ anchorId: 5, showStatus: '0' }]],
  ['null for a text', read.posts, [{ id: 5, dynamicUrls: null }], [{ id: 5, dynamicUrls: '' }]],
  ['a list of plain values', read.article, { instructionImg: [null, 7] }, { instructionImg: ['', '7'] }],
  [
    'figures as texts, and none',
    read.schemePage,
    {
      list: [
        { hotStatus: '1', result: '0', isComment: '0' },
        { hotStatus: null, result: '', isComment: '' },
      ],
    },
    { list: [{ hotStatus: 1, result: 0, isComment: 0 }, {}] },
  ],
  [
    'yes and no as figures or texts',
    read.commentPage,
    {
      list: [
        { own: '0', isLike: 0 },
        { own: '1', isLike: 'false' },
        { own: true, isLike: null },
      ],
    },
    {
      list: [
        { own: false, isLike: false },
        { own: true, isLike: false },
        { own: true, isLike: false },
      ],
    },
  ],
  ['one expert in a page', read.experts, { list: [{ id: 2 }] }, [{ id: 2 }]],
  ['nothing', read.anchor, null, undefined],
])('%s', (_what, reader, sent, shown) => {
  // `toEqual` passes over keys whose value is undefined. The row with `hotStatus: null` and empty
  // texts relies on that: the reader keeps those keys with undefined in them, and `{}` still
  // matches.
  expect(reader(sent)).toEqual(shown);
});
