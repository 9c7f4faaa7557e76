/*
 * Gives the gesture lock a stack navigator that needs no native stack. The router holds the routes
 * and their order, and the view renders each route in a layer of full size, later ones above
 * earlier ones. Pages below the current one stay mounted and are marked as covered.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigatorTypeBagBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Layer } from '@/platform/topLayer';

type State = StackNavigationState<ParamListBase>;
type Options = DefaultNavigatorOptions<ParamListBase, undefined, State, object, EventMapBase, unknown>;

/** Pages one above the other, drawn in the app's own tree: an iPhone has no place for its own stack above dialogs. */
function LockStackView(options: Options) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, options);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <Layer key={key} isCovered={index < state.index} style={StyleSheet.absoluteFill}>
          {descriptors[key]?.render()}
        </Layer>
      ))}
    </NavigationContent>
  );
}

interface Bag<Routes extends ParamListBase> extends NavigatorTypeBagBase {
  ParamList: Routes;
  State: StackNavigationState<Routes>;
  Navigator: typeof LockStackView;
}

/**
 * The view knows its routes as ParamListBase. The cast lets a caller name its own list, so that
 * names and params are checked against it.
 */
export const createLockStack = createNavigatorFactory(LockStackView) as <
  Routes extends ParamListBase,
>() => TypedNavigator<Bag<Routes>>;
