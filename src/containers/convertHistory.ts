import type { ParamListBase, Route } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

type Navigation = NativeStackNavigationProp<ParamListBase>;

interface Props {
  navigation?: Navigation;
  route?: Pick<Route<string>, 'params'>;
}

/**
 * How a screen moves about. `push` returns to a route that is open already, with the new parameters laid over
 * its own, instead of putting a second one on top.
 */
export function convertHistory({ navigation, route }: Props) {
  return {
    ...navigation,
    push:
      navigation &&
      ((name: string, params?: object) => navigation.navigate(name, params, { pop: true, merge: true })),
    goBack: navigation && (() => navigation.pop()),
    state: { params: route?.params ?? {} },
  };
}
