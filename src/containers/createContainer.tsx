import { type ComponentType, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { ActionCreatorsMapObject } from 'redux';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { History } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import type { RootState } from '@/store/createReduxStore';
import { useAppSelector } from '@/store/hooks';
import { type Bound, type WispProps, wispContext } from './wispContext';

/*
 * A container gives a screen what it needs of the rest of the app. A screen uses it like this:
 *
 *   import { AppPressable } from '@/common/components/AppPressable';
 *   import type { ScreenProps } from '@/containers/createContainer';
 *   import { paramsOf } from '@/core/navigation/convertHistory';
 *   import { LoginContainer } from './LoginContainer';
 *
 *   type Props = ScreenProps<typeof LoginContainer, { onClose?: () => void }>;
 *
 *   function LoginView({ store, redux, action }: Props) {
 *     const { isReturn } = paramsOf(store.history, 'login');
 *     const signUp = async () => {
 *       const answer = await store.getLoginInit(); // typed by the catalogue; nothing when no answer came
 *       if (answer?.code === '0') store.history.push('register');
 *     };
 *     return <AppPressable onPress={() => void signUp()} />;
 *   }
 *
 *   export const Login = LoginContainer(LoginView); // <Login onClose={close} />
 *
 * `store` holds what the parent passed, the chosen state, the bound actions, `history` and the server calls. Its
 * functions never change while the screen is mounted, so effects may depend on them. With `rebuild: 'never'` the
 * state in `store` is that of the moment at which the screen opened; `redux` always shows the state of now.
 *
 * What the components inside a screen share goes through a context of the screen's own: see createController.
 */

type Calls = Record<string, (...values: never[]) => unknown>;
type None = Record<never, never>;
type Over<Lower, Upper> = Omit<Lower, keyof Upper> & Upper;

/** What a container's own code may read at any time: the parent's props, the chosen state, the bound actions. */
type Live<Picked, Actions, Needs> = Picked & Bound<Actions> & Needs;

interface Row<Picked, Redux, More, Action, Needs, Values, Services> {
  /** Chosen fields of the state, for `store`. */
  pick?: (state: RootState) => Picked;
  /** Chosen slices, for `redux`. */
  redux?: (state: RootState) => Redux;
  /** Actions for `store` alone. */
  actions?: More;
  /** Actions for both `store` and `action`. */
  action?: Action;
  /** When `store` takes the state of now: with every change, never, or when the value given here changes. */
  rebuild?: 'never' | ((live: Picked) => unknown);
  /** Fields made whenever `store` is built. The second parameter tells what the parent must pass. */
  values?: (live: Picked, own: Needs) => Values;
  /** Calls of the catalogue, by the names that the screen knows them by. */
  services?: (api: typeof HttpApiMap, live: () => Live<Picked, More & Action, Needs>) => Services;
}

export interface ContainerProps<Store, Redux, Action, Own> {
  store: Own & Store;
  redux: Redux;
  action: Action;
}

export type ScreenContainer<Store, Redux, Action, Needs> = <Own extends object = object>(
  Screen: ComponentType<ContainerProps<Store, Redux, Action, Own>>,
) => ComponentType<Own & Needs>;

/** The props of a screen in a container; `Own` is what its parent passes. */
export type ScreenProps<Of, Own extends object = object> = Of extends (
  Screen: ComponentType<infer Props>,
) => unknown
  ? Props extends ContainerProps<infer Store, infer Redux, infer Action, object>
    ? ContainerProps<Store, Redux, Action, Own>
    : never
  : never;

/** An answer that can't be read is no answer: it must not take the screen down. */
function guarded(calls: Calls): Calls {
  return Object.fromEntries(
    Object.entries(calls).map(([name, call]) => [
      name,
      async (...values: never[]) => {
        try {
          return await call(...values);
        } catch (fault) {
          if (__DEV__) console.warn(fault);
          return undefined;
        }
      },
    ]),
  );
}

/** Whether records of slices, or of chosen fields of slices, say the same. */
const alike = (one: object, other: object) =>
  Object.entries(other).every(([name, value]) => shallowEqual(value, one[name as keyof typeof one]));

const NOTHING = {};

export function createContainer<
  Picked extends object = None,
  Redux extends object = None,
  More extends ActionCreatorsMapObject = None,
  Action extends ActionCreatorsMapObject = None,
  Needs extends object = None,
  Values extends object = None,
  Services extends Calls = None,
>({
  pick = () => NOTHING as Picked,
  redux: pickSlices = () => NOTHING as Redux,
  actions,
  action: screenActions,
  rebuild,
  values,
  services,
}: Row<Picked, Redux, More, Action, Needs, Values, Services>) {
  type Store = Over<
    WispProps & Picked & Bound<More & Action>,
    Services & Values & { history: History; redux: Redux }
  >;
  const connected = wispContext(pick, { ...actions, ...screenActions } as More & Action);

  const container: ScreenContainer<Store, Redux, Bound<Action>, Needs> = <Own extends object>(
    Screen: ComponentType<ContainerProps<Store, Redux, Bound<Action>, Own>>,
  ) => {
    function Connected(props: Live<Picked, More & Action, Needs> & Own & WispProps) {
      const redux = useAppSelector(pickSlices, alike);
      const history = useHistory();
      const live = useRef(props);
      live.current = props;
      const [calls] = useState(() => guarded(services?.(HttpApiMap, () => live.current) ?? {}));
      const [action] = useState(() =>
        Object.fromEntries(
          Object.keys(screenActions ?? {}).map((name) => [name, props[name as keyof typeof props]]),
        ),
      );
      const source = { ...props, redux };
      const isStale = (built: typeof source) => {
        if (rebuild === 'never') return false;
        return rebuild ? !Object.is(rebuild(built), rebuild(source)) : !shallowEqual(built, source);
      };
      const built = useRef<{ source: typeof source; store: object }>(undefined);
      if (!built.current || isStale(built.current.source)) {
        built.current = { source, store: { ...source, ...values?.(props, props), history, ...calls } };
      }
      return (
        <Screen store={built.current.store as Own & Store} redux={redux} action={action as Bound<Action>} />
      );
    }
    return connected<Own & Needs>(Connected as never);
  };
  return container;
}
