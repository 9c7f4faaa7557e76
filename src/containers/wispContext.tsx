import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, useContext, useMemo } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';
import { type ActionCreatorsMapObject, bindActionCreators } from 'redux';
import { i18n, t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import type { RootState } from '@/store/createReduxStore';
import { useAppSelector } from '@/store/hooks';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

export interface WispProps {
  t: typeof t;
  i18n: typeof i18n;
  language: string;
}

/** A bound creator gives what the store's dispatch gives: a deferred one its outcome, a plain one the action. */
export type Bound<Actions> = {
  [Name in keyof Actions]: Actions[Name] extends (...values: infer Values) => infer Result
    ? (...values: Values) => Result extends (...thunk: never[]) => infer Outcome ? Outcome : Result
    : never;
};

/**
 * Binds a component to its texts, its piece of the store and its actions, and puts a crash boundary round it.
 */
export function wispContext<Picked extends object, Actions extends ActionCreatorsMapObject>(
  pickState: (state: RootState) => Picked,
  actions: Actions,
) {
  return <Own extends object>(Screen: ComponentType<Own & WispProps & Picked & Bound<Actions>>) =>
    function WispScreen(props: Own) {
      // A dialog above the navigation belongs to no screen.
      const navigation = useContext(NavigationContext);
      const dispatch = useDispatch();
      const picked = useAppSelector(pickState, shallowEqual);
      const bound = useMemo(
        () => bindActionCreators(actions, dispatch) as unknown as Bound<Actions>,
        [dispatch],
      );
      const language = useLanguage();
      const home = () => {
        const [first] = navigation?.getState().routeNames ?? [];
        if (first) navigation?.reset({ index: 0, routes: [{ name: first }] });
      };
      return (
        <ScreenErrorBoundary onHome={home}>
          <Screen {...props} {...picked} {...bound} t={t} i18n={i18n} language={language} />
        </ScreenErrorBoundary>
      );
    };
}
