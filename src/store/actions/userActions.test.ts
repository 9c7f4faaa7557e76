/*
 * Checks what the store holds of a member after awkward answers: two that arrive in the wrong
 * order, and one whose fields have unexpected types. The first is tried on two loaders that must
 * follow the same rule.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { createReduxStore, type Deferred } from '../createReduxStore';
import { unreadCount } from './messageActions';
import { getUserInfo } from './userActions';

const member = (isSafePassword: boolean) => ({ code: '0', data: { user: { isSafePassword } } });
const unread = (sysMessageUnReadCount: string) => ({ code: '0', data: { sysMessageUnReadCount } });

it.each<[string, () => Deferred<Promise<unknown>>, object[], object]>([
  ['record', getUserInfo, [member(false), member(true)], { isSafePassword: true }],
  ['unread count', unreadCount, [unread('3'), unread('0')], { unreadCount: 0 }],
])('keeps a member’s newer %s when an older one comes late', async (_, load, [old, recent], expected) => {
  const [older, newer] = [heldAnswer(), heldAnswer()];
  // Answers are handed out in the order of asking, so the first dispatch waits for `older` and the
  // second for `newer`, whichever is given first.
  const answers = [older.answer, newer.answer];
  const next = () => answers.shift();
  fakeCatalogue({ userInfo: { getUserInfo: next }, message: { getUnReadCount: next } });
  const store = createReduxStore();
  const loading = [store.dispatch(load()), store.dispatch(load())];
  newer.give(recent);
  await loading[1];
  // By now a later question has been asked, so this answer may no longer write: the unread count
  // stays 0 and doesn't go back to 3.
  older.give(old);
  await loading[0];
  expect(store.getState().user).toMatchObject(expected);
});

it('keeps names and accounts as texts, however the site writes them', async () => {
  // Numbers become texts and null an empty text, but `nickname` false and the number in
  // `loginTime` stay as they came. The null among the cards is dropped.
  const user = { username: 12345678, realName: null, phone: 13800138000, nickname: false, loginTime: 1 };
  const bankCards = [null, { code: 'pix', bankCardInfo: { bankcardNumber: 52998224725, bankName: null } }];
  fakeCatalogue({ userInfo: { getUserInfo: { code: '0', data: { user, bankCards } } } });
  const store = createReduxStore();
  await store.dispatch(getUserInfo());
  expect(store.getState().user).toMatchObject({
    username: '12345678',
    realName: '',
    phone: '13800138000',
    nickname: false,
    loginTime: 1,
    bankCards: [{ code: 'pix', bankCardInfo: { bankcardNumber: '52998224725', bankName: '' } }],
  });
});
