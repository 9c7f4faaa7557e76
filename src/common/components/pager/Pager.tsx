import { type ComponentRef, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

/** Milliseconds without movement: a browser doesn't say when one has ended. */
const AT_REST = 60;
/** A busy phone may take so long between the first steps of a slide. */
const SLOW_START = 600;
/** Phones round the edges of pages to whole pixels. */
const INEXACT = 4;

/** Out of reach for a keyboard, whose focus would turn the pages. Phones don't know the style and need none. */
const ASIDE = { visibility: 'hidden' } as ViewStyle;

interface Props {
  width: number;
  count: number;
  /** The page that shows. A neighbour slides in, others are there at once. */
  index: number;
  /** A page has come to rest, moved by the member's finger or by `index`. */
  onIndex: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /** Whether a page is drawn though nobody looks at it; by default its neighbours are while the pages move. */
  isReady?: (index: number) => boolean;
  scrollEnabled?: boolean;
  onTouch?: (isTouched: boolean) => void;
  /** 0 for pages without buttons: a keyboard turns what it can reach. */
  tabIndex?: 0;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, each as wide as the pager, to be swiped. */
export function Pager({
  width,
  count,
  index,
  onIndex,
  renderPage,
  isReady,
  scrollEnabled = true,
  onTouch,
  tabIndex,
  style,
}: Props) {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  /** Where the pages are, or are on their way to. */
  const place = useRef<number>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The page from which the pages have begun to slide: to stand there doesn't mean that they have come to rest. */
  const leaving = useRef<number>(undefined);
  const [isMoving, setMoving] = useState(false);
  const [contentOffset] = useState({ x: index * width, y: 0 });

  useLayoutEffect(() => {
    const from = place.current;
    place.current = index;
    if (from === index || (from === undefined && index === 0)) return;
    const slides = from !== undefined && Math.abs(index - from) === 1;
    leaving.current = slides ? from : undefined;
    if (slides) setMoving(true);
    view.current?.scrollTo({ x: index * width, animated: slides });
  }, [index, width]);
  useEffect(() => () => clearTimeout(rest.current), []);

  /** A browser moves nothing that it doesn't show, as under another screen: the pages catch up once it does. */
  const isHidden = useRef(false);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const wasHidden = isHidden.current;
    isHidden.current = !nativeEvent.layout.width;
    if (wasHidden && !isHidden.current) view.current?.scrollTo({ x: index * width, animated: false });
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Hidden pages are all at the first, as a browser tells it.
    if (nativeEvent.layoutMeasurement?.width === 0) return;
    const at = nativeEvent.contentOffset.x / width;
    const page = Math.round(at);
    clearTimeout(rest.current);
    // Between two pages a finger holds them, or they still move.
    if (Math.abs(at - page) * width > INEXACT) {
      leaving.current = undefined;
      if (!isMoving) setMoving(true);
      return;
    }
    const settle = () => {
      leaving.current = undefined;
      setMoving(false);
      place.current = page;
      onIndex(page);
    };
    rest.current = setTimeout(() => {
      if (leaving.current === page) rest.current = setTimeout(settle, SLOW_START);
      else settle();
    }, AT_REST);
  };

  const isDrawn = (page: number) => isReady?.(page) || Math.abs(page - index) <= (isMoving ? 1 : 0);
  return (
    <ScrollView
      ref={view}
      horizontal
      pagingEnabled
      tabIndex={tabIndex}
      nestedScrollEnabled
      scrollEnabled={scrollEnabled && count > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentOffset={contentOffset}
      onScroll={onScroll}
      onLayout={onLayout}
      onTouchStart={() => onTouch?.(true)}
      onTouchEnd={() => onTouch?.(false)}
      onTouchCancel={() => onTouch?.(false)}
      style={[{ width, flexGrow: 0 }, style]}
      contentContainerStyle={{ alignItems: 'flex-start' }}
    >
      {Array.from({ length: count }, (_, page) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a page keeps its place
          key={page}
          style={[{ width }, !isMoving && page !== index && ASIDE]}
          aria-hidden={!isMoving && page !== index}
          collapsable={false}
        >
          {isDrawn(page) ? renderPage(page) : null}
        </View>
      ))}
    </ScrollView>
  );
}
