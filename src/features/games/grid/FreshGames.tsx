import {
  type ComponentRef,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { navigationRef } from '@/core/navigation/navigation';
import { refuseOlderPress } from '@/platform/pointer';
import { CoveredContext } from '@/platform/topLayer/CoveredContext';

const FRESH = 300;
const freshStyle: ViewStyle = { pointerEvents: 'none' };

const onMove = (listener: () => void) => navigationRef.addListener('state', listener);
const pageInSight = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

/** Whether a list has only just come up, or what lay over it has only just gone: a dialog, a game, another page. */
function useFresh(first: unknown): boolean {
  const isCovered = use(CoveredContext);
  const page = useSyncExternalStore(onMove, pageInSight);
  const [known, setKnown] = useState<readonly unknown[]>([]);
  useEffect(() => {
    const timer = setTimeout(setKnown, FRESH, [first, isCovered, page]);
    return () => clearTimeout(timer);
  }, [first, isCovered, page]);
  return [first, isCovered, page].some((now, place) => now !== known[place]);
}

interface Props {
  /** What the list begins with: another game makes it another list. */
  first: unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Games that take no press at first. The second of two quick taps lands on what has just come up under the finger, and
 * would take all of the member's money into a game that they haven't chosen. Nor does a press count that begins so early
 * and ends later.
 */
export function FreshGames({ first, style, children }: Props) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const isFresh = useFresh(first);
  useLayoutEffect(() => (isFresh ? undefined : refuseOlderPress(view.current)), [isFresh]);
  return (
    <View ref={view} style={[style, isFresh && freshStyle]} collapsable={false}>
      {children}
    </View>
  );
}
