import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { MainRoutes, RootRoutes } from './routes';

type Routes = MainRoutes & RootRoutes;
type AnyParams = NonNullable<MainRoutes[keyof MainRoutes]>;
type NameIn<Params> = Params extends Params ? keyof Params : never;
type ValueOf<Params, Name> = Params extends Params
  ? Name extends keyof Params
    ? Params[Name]
    : never
  : never;

/** What a screen may have been opened with: every route's parameters, each of them perhaps missing. */
export type RouteParams = { [Name in NameIn<AnyParams>]?: ValueOf<AnyParams, Name> };

type Move = <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => void;

/** How a screen moves about. */
export interface History
  extends Pick<NavigationProp<ParamListBase>, 'navigate' | 'isFocused' | 'addListener'> {
  /** Returns to a route that is open already, with the new parameters laid over its own; else opens it. */
  push: Move;
  replace: Move;
  goBack(): void;
  /** Reads the parameters of now: a screen that is open may be sent others. */
  state: { readonly params: RouteParams };
}

interface Props {
  navigation?: NavigationProp<ParamListBase>;
  route?: Pick<Route<string>, 'params'>;
}

/** The history of a screen, or, in a dialog above the navigation, that of the screen in front. */
export function convertHistory(props: Props): History {
  const navigation = (props.navigation ?? navigationRef) as NavigationProp<ParamListBase>;
  // A tab's own navigator knows neither replacing nor popping; an action finds the stack that does.
  const go = (action: NavigationAction) => navigation.dispatch(action);
  return {
    ...navigation,
    push: (name, params) => go(CommonActions.navigate(name, params, { pop: true, merge: true })),
    replace: (name, params) => go(StackActions.replace(name, params)),
    goBack: () => go(StackActions.pop()),
    state: {
      get params() {
        return (props.route?.params ?? {}) as RouteParams;
      },
    },
  };
}
