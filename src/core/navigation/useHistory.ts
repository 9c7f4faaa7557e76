import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { convertHistory, type History } from './convertHistory';

/** How the screen around a component moves about. It stays the same for as long as the component is mounted. */
export function useHistory(): History {
  const navigation = useContext(NavigationContext);
  const shown = useContext(NavigationRouteContext);
  const route = useRef(shown);
  route.current = shown;
  const [history] = useState(() =>
    convertHistory({
      navigation,
      get route() {
        return route.current;
      },
    }),
  );
  return history;
}
