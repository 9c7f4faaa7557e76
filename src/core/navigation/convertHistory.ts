import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { navigationRef } from './navigation';
import type { TabRoutes } from './openTab';
import type { Given, MainRoutes, RootRoutes } from './routes';

type Routes = MainRoutes & RootRoutes;

type Move = <Name extends keyof Routes>(name: Name, ...params: Given<Routes[Name]>) => void;

/** How a screen moves about. */
export interface History
  extends Pick<NavigationProp<ParamListBase>, 'navigate' | 'isFocused' | 'addListener'> {
  /** Returns to a route that is open already, with the new parameters laid over its own; else opens it. */
  push: Move;
  replace: Move;
  goBack(): void;
  /** The parameters of now: a screen that is open may be sent others. `paramsOf` reads them. */
  state: { readonly params: object };
}

type ReadRoutes = Omit<MainRoutes, keyof TabRoutes> & TabRoutes;

/** What a screen was opened with. It names its own route, whose parameters these are. */
export function paramsOf<Name extends keyof ReadRoutes>(
  history: Pick<History, 'state'>,
  _route: Name,
): NonNullable<ReadRoutes[Name]> {
  return history.state.params as NonNullable<ReadRoutes[Name]>;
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
    push: (name, ...[params]) => go(CommonActions.navigate(name, params, { pop: true, merge: true })),
    replace: (name, ...[params]) => go(StackActions.replace(name, params)),
    goBack: () => go(StackActions.pop()),
    state: {
      get params() {
        return props.route?.params ?? {};
      },
    },
  };
}
