import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { fakeCatalogue } from '@/store/fakeCatalogue';
import { createContainer, type ScreenProps } from './createContainer';

const state = createReduxStore();
const member = (username: string, isLogin = true) =>
  act(() => void state.dispatch(update_user({ username, isLogin })));

const show = (Screen: ComponentType<{ note: string }>, note = 'first') => (
  <Provider store={state}>
    <Screen note={note} />
  </Provider>
);

const container = (rebuild?: 'never' | ((live: { isLogin: boolean }) => unknown)) =>
  createContainer({
    rebuild,
    pick: ({ user }) => ({ username: user.username, isLogin: user.isLogin }),
    redux: ({ user }) => ({ user: { username: user.username } }),
    action: { update_user },
    values: ({ username }, { note }: { note: string }) => ({ greeting: `${note} ${username}` }),
    services: ({ account }, live) => ({
      getTerms: account.getTerms,
      whoIsIt: async () => live().username,
      readsTooMuch: async () => (await account.getTerms())?.data?.value?.length.toFixed(),
    }),
  });

type Props = ScreenProps<ReturnType<typeof container>>;

async function mounted(rebuild?: Parameters<typeof container>[0]) {
  const drawn: Props[] = [];
  const Screen = container(rebuild)((props: Props) => {
    drawn.push(props);
    return null;
  });
  const { rerender } = await render(show(Screen));
  return { latest: () => drawn.at(-1) as Props, drawn, pass: (note: string) => rerender(show(Screen, note)) };
}

beforeEach(() => member('', false));

it.each<[string, Parameters<typeof container>[0], string[]]>([
  ['each change', undefined, ['first ', 'first ming', 'first hua', 'second hua']],
  ['nothing', 'never', ['first ', 'first ', 'first ', 'first ']],
  ['a sign-in', ({ isLogin }) => isLogin, ['first ', 'first ming', 'first ming', 'first ming']],
])(
  'builds a screen’s store again after %s, and shows the state of now beside it',
  async (_, rebuild, greetings) => {
    const { latest, pass } = await mounted(rebuild);
    const seen = [latest().store.greeting];
    for (const name of ['ming', 'hua']) {
      await member(name);
      seen.push(latest().store.greeting);
      expect(latest().redux.user.username).toBe(name);
      expect(await latest().store.whoIsIt()).toBe(name);
    }
    await pass('second');
    expect([...seen, latest().store.greeting]).toEqual(greetings);
  },
);

it('draws a screen again only when something that it chose has changed', async () => {
  const { drawn } = await mounted();
  const before = drawn.length;
  await act(() => void state.dispatch(update_user({ score: 5 })));
  expect(drawn).toHaveLength(before);
});

it('hands over answers and refusals, and nothing in place of an answer that can’t be read', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let answer: unknown = { code: '9', message: 'closed' };
  fakeCatalogue({ account: { getTerms: () => answer } });
  const { store } = (await mounted()).latest();
  expect(await store.getTerms()).toEqual({ code: '9', message: 'closed' });
  answer = { code: '0', data: { value: { length: null } } };
  expect(await store.readsTooMuch()).toBeUndefined();
});
