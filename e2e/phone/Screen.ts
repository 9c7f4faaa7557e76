/** What React has drawn, as the phone's views would get it. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** React's own end of the view: events are sent to it. */
  handle: unknown;
  children: View[];
}

type Dispatch = (handle: unknown, event: string, payload: object) => void;
type Match = (view: View) => unknown;

const INSETS = { insets: { top: 50, bottom: 34, left: 0, right: 0 } };
const FRAME = { x: 0, y: 0, width: 375, height: 812 };
const hasNaN = (value: unknown): boolean =>
  Number.isNaN(value) || (typeof value === 'object' && value !== null && Object.values(value).some(hasNaN));
const isText = (view: View) => /Text$|Paragraph/.test(view.name);

/** What is no longer the same once it was out of the window: screens are built anew, fields lose the keyboard. */
const MINDS_MOVES = /ScreenStack$|WebView|TextInput|ScrollView/;
const MAKES_VIEW =
  /^(accessible|accessibilityElementsHidden|nativeID|testID|transform|zIndex|backgroundColor|.*[bB]ackgroundImage|boxShadow|focusable|border.*Width|onClick|onTouch.*)$/;

/** Whether the phone has a view for it. Of plain ones it mostly draws only what they hold. */
const hasView = ({ name, props }: View): boolean =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  ['none', 'box-only'].includes(String(props.pointerEvents)) ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  (props.opacity ?? 1) !== 1 ||
  props.overflow === 'hidden' ||
  Object.entries(props).some(([prop, value]) => MAKES_VIEW.test(prop) && (value ?? false) !== false);

/** An iPhone's layer above all windows. */
const isTopLayer = (view?: View) => view?.name === 'RNSFullWindowOverlay';

/**
 * The views inside another, the uppermost last. The top layer puts each new one on top, wherever React wants it. Plain
 * views are left out there: a phone draws only what they hold.
 */
const inside = (view: View): View[] =>
  isTopLayer(view)
    ? view.children
        .flatMap((child) => (child.props.collapsable === false ? child : child.children))
        .sort((one, other) => one.tag - other.tag)
    : view.children;

/** A screen without glass: takes what React draws, tells what stands there, and is touched by name. */
export class Screen {
  private drawn: View[] = [];
  private dispatch: Dispatch = () => {};
  private readonly laidOut = new Set<number>();
  private readonly hadView = new Map<number, boolean>();
  private readonly complain: (complaint: string) => void;
  private readonly later: (run: () => void) => void;

  constructor(complain: (complaint: string) => void, later: (run: () => void) => void) {
    this.complain = complain;
    this.later = later;
  }

  /** The native side of React's renderer (`nativeFabricUIManager`). */
  readonly manager = {
    createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View => ({
      tag,
      name,
      props: { ...props },
      handle,
      children: [],
    }),
    cloneNode: (view: View) => ({ ...view, children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: object) => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...view.children],
    }),
    // The children are left out when React appends them one by one.
    cloneNodeWithNewChildrenAndProps: (view: View, ...given: [object] | [View[], object]) => ({
      ...view,
      props: { ...view.props, ...given.at(-1) },
      children: given.length === 2 ? given[0] : [],
    }),
    createChildSet: () => [],
    appendChild: (view: View, child: View) => {
      view.children.push(child);
      return view;
    },
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      this.drawn = set;
      this.check();
      this.later(() => this.layOut());
    },
    registerEventHandler: (dispatch: Dispatch) => {
      this.dispatch = dispatch;
    },
    measure: (_view: View, tell: (...box: number[]) => void) => tell(0, 0, 375, 100, 0, 0),
    measureInWindow: (_view: View, tell: (...box: number[]) => void) => tell(0, 0, 375, 100),
    dispatchCommand() {},
    setIsJSResponder() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** Every view that shows, each after those that hold it. */
  private *views(views = this.drawn, above: View[] = []): Generator<[View, View[]]> {
    for (const view of views) {
      if (view.props.display === 'none') continue;
      yield [view, above];
      yield* this.views(inside(view), [view, ...above]);
    }
  }

  /** What a phone would crash on, draw nowhere, or take out of the window for a moment. */
  private check() {
    for (const [view, above] of this.views()) {
      const { name, props } = view;
      if (name === 'RCTRawText' && !above.some(isText)) this.complain(`Text outside <Text>: ${props.text}`);
      const wrong = Object.keys(props).find((key) => hasNaN(props[key]));
      if (wrong) this.complain(`NaN as ${wrong} of a ${name} with "${this.texts(view)}"`);
      // Its view comes or goes, and all that it holds moves.
      const isMoved = this.hadView.get(view.tag) === !hasView(view);
      this.hadView.set(view.tag, hasView(view));
      const moved = isMoved && [...this.views([view])].find(([inner]) => MINDS_MOVES.test(inner.name));
      if (moved) this.complain(`A ${moved[0].name} is put elsewhere, with "${this.texts(view)}"`);
    }
  }

  private layOut() {
    for (const [view] of this.views()) {
      const { name, props, tag } = view;
      if (this.laidOut.has(tag)) continue;
      this.laidOut.add(tag);
      if (name === 'RNCSafeAreaProvider') this.send(view, 'topInsetsChange', { ...INSETS, frame: FRAME });
      if (props.onLayout) this.send(view, 'topLayout', { layout: FRAME });
    }
  }

  private send(view: View, event: string, payload: object = {}) {
    this.dispatch(view.handle, event, { target: view.tag, ...payload });
  }

  private touch(view: View, event: string, [x, y]: readonly [x: number, y: number] = [1, 1]) {
    const finger = { identifier: 1, target: view.tag, timestamp: Date.now(), pageX: x, pageY: y };
    const changed = { ...finger, locationX: x, locationY: y };
    const touches = event === 'topTouchEnd' ? [] : [changed];
    this.send(view, event, { ...changed, touches, changedTouches: [changed] });
  }

  private holds(view: View, wanted: View): boolean {
    return [...this.views([view])].some(([inner]) => inner === wanted);
  }

  texts(view?: View): string {
    const found = [...this.views(view && [view])].filter(([{ name }]) => name === 'RCTRawText');
    return found.map(([{ props }]) => props.text).join('|');
  }

  find(match: Match): View | undefined {
    return [...this.views()].findLast(([view]) => match(view))?.[0];
  }

  /** The last button with this text or label that a finger gets to: not below a dialog or on a page behind another. */
  button(text: string): View | undefined {
    const isButton = (view: View) => !isText(view) && (view.props.onClick || view.props.accessible);
    const isOutOfReach = ({ props }: View) =>
      props.accessibilityElementsHidden ||
      props.importantForAccessibility === 'no-hide-descendants' ||
      props.pointerEvents === 'none';
    return [...this.views()]
      .filter(([, above]) => !above.some(isOutOfReach))
      .flatMap(([view, above]) => {
        if (view.props.text === text) return above.find(isButton) ?? [];
        return view.props.accessibilityLabel === text && isButton(view) ? view : [];
      })
      .at(-1);
  }

  press(text: string) {
    const button = this.button(text);
    if (!button) throw new Error(`No button "${text}" in ${this.texts()}`);
    const cover = [...this.views()].find(
      ([view, [layer]]) => isTopLayer(layer) && view.props.pointerEvents !== 'box-none',
    );
    if (cover && !this.holds(cover[0], button))
      throw new Error(`"${text}" is covered by ${this.texts(cover[0])}`);
    this.send(button, 'topClick');
  }

  /** Puts a finger on a button; the function given takes it off. What is no longer there then is not told. */
  hold(text: string): () => void {
    const button = this.button(text);
    if (!button) throw new Error(`No button "${text}" in ${this.texts()}`);
    this.touch(button, 'topTouchStart');
    return () => {
      const isThere = this.find(({ tag }) => tag === button.tag);
      this.touch(isThere ?? { ...button, handle: null }, 'topTouchEnd');
    };
  }

  /** Moves a finger over the view with this label, from place to place. */
  draw(label: string, places: (readonly [x: number, y: number])[]) {
    const view = this.find(({ props }) => props.accessibilityLabel === label);
    if (!view) throw new Error(`Nothing to draw on as "${label}" in ${this.texts()}`);
    this.touch(view, 'topTouchStart', places[0]);
    for (const place of places) this.touch(view, 'topTouchMove', place);
    this.touch(view, 'topTouchEnd', places.at(-1));
  }

  type(placeholder: string, text: string) {
    const field = this.find(({ props }) => props.placeholder === placeholder);
    if (!field) throw new Error(`No field "${placeholder}" in ${this.texts()}`);
    this.send(field, 'topChange', { text, eventCount: 1 });
  }
}
