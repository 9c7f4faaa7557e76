import type { ActivityApplication, ApplyResult } from '@/api/activity';
import type { ApiEnvelope } from '@/core/http/types';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { createReduxStore } from '@/store/createReduxStore';
import { type Apply, applyFor, applyForDeposit } from './PromotionApplyWorker';

/**
 * The spy lets the real toast run and only records the calls.
 */
const told = jest.spyOn(AppToast, 'error');

/** A site that gives these answers in turn, and what it was asked. */
function site(...answers: (ApiEnvelope<ApplyResult> | undefined)[]) {
  // Once the queue is empty, `shift` gives undefined, which the worker treats as an answer that
  // never came.
  const sent: ActivityApplication[] = [];
  const apply: Apply = async (fields) => {
    sent.push(fields);
    return answers.shift();
  };
  return { apply, sent };
}

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
  runtime.CurrentStore = createReduxStore();
});
beforeEach(() => jest.clearAllMocks());

// Both codes count as a yes. The exact list in the last check also proves that one request was
// enough and that `code` isn't sent along.
it.each(['0', '1617'])('shows what an answer with the code %s says', async (code) => {
  const { apply, sent } = site({ code, data: { actibityTitle: '首存礼', status: 1 } });
  const application = await applyFor(apply, { searchId: 7, code: 'first_deposit' });
  expect(application).toMatchObject({ searchId: 7, view: 'granted', result: { actibityTitle: '首存礼' } });
  expect(sent).toEqual([{ searchId: 7, terminal: 'H5', newMobile: true }]);
});

it.each<[code: string, view: string | undefined]>([
  ['regist_send', 'granted'],
  ['deposit_send', undefined],
  ['profit_loss', undefined],
])('makes no failure of a yes without data to %s', async (code, view) => {
  // Without data, `send` still leads to a result with status 1, hence 'granted'. The other two
  // kinds go through `ask`, which needs data to have something to choose from.
  const { apply } = site({ code: '0' });
  expect((await applyFor(apply, { searchId: 7, code }))?.view).toBe(view);
  // Gives a toast that comes after the promise has settled time to be counted.
  await new Promise((done) => setTimeout(done, 250));
  expect(told.mock.calls.map(([text]) => text)).toEqual(view ? [] : ['暂无数据记录']);
});

const deposits = [{ transactionNo: 'a' }, { transactionNo: 'b' }];
const granted = { code: '0', data: { applyDetails: [{ condition: '', satisfy: true }] } };

// The first site has two answers, for the claim and for the question after it. The second has only
// one, so the worker marks deposit b itself, with '1'.
it('asks for all deposits once one has its bonus, and knows that one by itself should no answer come', async () => {
  const now = [{ transactionNo: 'a' }, { transactionNo: 'b', checkState: '2' }];
  const answered = site(granted, { code: '0', data: { applyDetails: now } });
  expect(await applyForDeposit(answered.apply, 7, 'b', deposits)).toEqual(now);
  expect(answered.sent.map((fields) => fields['search.code'])).toEqual(['b', undefined]);
  expect(await applyForDeposit(site(granted).apply, 7, 'b', deposits)).toEqual([
    { transactionNo: 'a' },
    { transactionNo: 'b', checkState: '1' },
  ]);
});

// The second request carries no `search.code`, so it asks about the standing and can't claim
// twice.
it('looks how the deposits stand when the answer for one got lost, and applies for none again', async () => {
  const now = [{ transactionNo: 'a' }, { transactionNo: 'b', checkState: '1' }];
  const { apply, sent } = site(undefined, { code: '0', data: { applyDetails: now } });
  expect(await applyForDeposit(apply, 7, 'b', deposits)).toEqual(now);
  expect(sent.map((fields) => fields['search.code'])).toEqual(['b', undefined]);
});

// A single request shows that the worker stops at the unmet condition and doesn't ask for the
// list.
it('only says which condition a deposit doesn’t meet', async () => {
  const unmet = { code: '0', data: { applyDetails: [{ condition: '金额不足', satisfy: false }] } };
  const { apply, sent } = site(unmet);
  expect(await applyForDeposit(apply, 7, 'b', deposits)).toBeUndefined();
  expect(told).toHaveBeenCalledWith('金额不足', 1.5);
  expect(sent).toHaveLength(1);
});
