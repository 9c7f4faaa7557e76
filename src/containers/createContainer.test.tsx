/*
 * Exercises createContainer through a small container mounted in a test screen: when the store is
 * built again, when the screen draws, and what a server call gives back. The container reads the
 * user slice, changes it with update_user, and joins note and username into a greeting that shows
 * at which moment the store was built.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { update_user } from '@/store/actions/userActions';
import { createContainer } from './createContainer';

const container = (rebuild?: 'never' | ((live: { isLogin: boolean }) => unknown)) =>
  createContainer({
    rebuild,
    pick: ({ user }) => ({ username: user.username, isLogin: user.isLogin }),
    // Makes a new user object on each run; createContainer compares its fields, so an equal
    // username counts as no change.
    redux: ({ user }) => ({ user: { username: user.username } }),
    action: { update_user },
    values: ({ username }, { note }: { note: string }) => ({ greeting: `${note} ${username}` }),
    services: ({ account }, live) => ({
      getTerms: account.getTerms,
      // Reads through live(), so it knows the present username even when the store still holds an
      // earlier one.
      whoIsIt: async () => live().username,
      readsTooMuch: async () => (await account.getTerms())?.data?.value?.length.toFixed(),
    }),
  });

const mounted = (rebuild?: Parameters<typeof container>[0]) =>
  mountContainer(container(rebuild), { note: 'first' });

// Each list holds the greeting at the start, after ming, after hua and after the new note. In the
// last row isLogin turns true with ming and stays true with hua, so only ming causes a rebuild.
it.each<[string, Parameters<typeof container>[0], string[]]>([
  ['each change', undefined, ['first ', 'first ming', 'first hua', 'second hua']],
  ['nothing', 'never', ['first ', 'first ', 'first ', 'first ']],
  ['a sign-in', ({ isLogin }) => isLogin, ['first ', 'first ming', 'first ming', 'first ming']],
])(
  'builds a screen’s store again after %s, and shows the state of now beside it',
  async (_, rebuild, greetings) => {
    const { screen, pass } = await mounted(rebuild);
    const seen = [screen().store.greeting];
    for (const username of ['ming', 'hua']) {
      await act(() => void screen().action.update_user({ username, isLogin: true }));
      seen.push(screen().store.greeting);
      expect(screen().redux.user.username).toBe(username);
      expect(await screen().store.whoIsIt()).toBe(username);
    }
    await pass({ note: 'second' });
    expect([...seen, screen().store.greeting]).toEqual(greetings);
  },
);

it('draws a screen again only when something that it chose has changed', async () => {
  const { drawn, screen } = await mounted();
  const before = drawn.length;
  await act(() => void screen().action.update_user({ score: 5 }));
  expect(drawn).toHaveLength(before);
});

it('hands over answers and refusals, and nothing in place of an answer that can’t be read', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let answer: unknown = { code: '9', message: 'closed' };
  fakeCatalogue({ account: { getTerms: () => answer } });
  const { store } = (await mounted()).screen();
  expect(await store.getTerms()).toEqual({ code: '9', message: 'closed' });
  // With length null, toFixed throws inside readsTooMuch; the container catches that and gives
  // undefined.
  answer = { code: '0', data: { value: { length: null } } };
  expect(await store.readsTooMuch()).toBeUndefined();
});
