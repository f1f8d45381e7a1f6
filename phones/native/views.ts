import type { Phone } from './phone';

/** A view that React has drawn. One on the screen never changes; React puts a copy in its place. */
export interface View {
  tag: number;
  name: string;
  // They are the affair of whoever draws the view.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  props: Record<string, any>;
  children: View[];
  parent?: View;
  /** React's own record of it. */
  instance: { stateNode?: { canonical?: { currentProps: View['props'] } } };
}

// There is no layout: a view is as large as the screen or as a row, and rows lie below each other.
const SCREEN = { x: 0, y: 0, width: 360, height: 760 };
const ROW = { x: 0, y: 0, width: 360, height: 48 };
const fillsScreen = /Screen|ScrollView|SafeAreaProvider/;

const layoutOf = (view: View) =>
  fillsScreen.test(view.name) ? SCREEN : { ...ROW, y: ROW.height * (view.parent?.children.indexOf(view) ?? 0) };

/** What a screen needs to come in, in milliseconds. */
const MOVEMENT = 350;

/** Within which a window has to make way for a screen of the system. */
const SOON = 1000;

export const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';
export const isWindow = ({ name }: View) => /ModalHostView$|FullWindowOverlay$/.test(name);
const isScreen = ({ name }: View) => name === 'RNSScreen';
const isScroller = ({ name }: View) => /ScrollView$/.test(name);

/** What the app has given the view, its handlers included. */
export const ownProps = ({ instance }: View) => instance.stateNode?.canonical?.currentProps;

/** Whether a view around the scroller takes touches. What is in a window lies elsewhere on an iPhone. */
function isHeld(scroller: View): boolean {
  for (let around = scroller.parent; around && !isWindow(around); around = around.parent) {
    if (!isScroller(around) && ownProps(around)?.onStartShouldSetResponder?.()) return true;
  }
  return false;
}

/** The view and all that is in it, in the order in which it is drawn, or with what lies deeper first. */
export function* within(view: View, isDeepFirst = false): Generator<View> {
  if (!isDeepFirst) yield view;
  for (const child of view.children) yield* within(child, isDeepFirst);
  if (isDeepFirst) yield view;
}

/** What a browser's `DOCUMENT_POSITION_CONTAINED_BY` says: the other one lies in the view. */
const CONTAINS = 16;

const scrolledTo = (x: number, y: number) => ({
  contentOffset: { x, y },
  contentSize: { width: 10 * SCREEN.width, height: 10 * SCREEN.height },
  layoutMeasurement: SCREEN,
  contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
  zoomScale: 1,
});

type Answer = (...numbers: number[]) => void;

/** The views that React draws, and the events that the system sends to them. */
export class Views {
  /** Those that lie in no other. */
  roots: View[] = [];
  /** Windows over the screen by their tags, in the order in which they have opened. */
  readonly windows = new Map<number, View>();
  private handleEvent!: (instance: View['instance'], type: string, event: object) => void;
  private told = new Set<string>();

  constructor(private phone: Phone) {}

  all = () => this.roots.flatMap((root) => [...within(root)]);

  send(view: View, type: string, event: object = {}) {
    if (this.phone.isClosed) return;
    try {
      this.handleEvent(view.instance, type, { target: view.tag, ...event });
    } catch (error) {
      this.phone.fail(`"${type}" of ${view.name}`, error);
    }
  }

  /** What React calls. */
  readonly manager = {
    registerEventHandler: (handler: Views['handleEvent']) => {
      this.handleEvent = handler;
    },
    createNode: (tag: number, name: string, _root: number, props: View['props'], instance: View['instance']): View => ({
      tag,
      name,
      props: { ...props },
      instance,
      children: [],
    }),
    cloneNodeWithNewProps: (view: View, props: View['props']) => ({ ...view, props: { ...view.props, ...props } }),
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: View['props']) => ({
      ...view,
      props: { ...view.props, ...props },
      children: [],
    }),
    appendChild: (view: View, child: View) => {
      if (child.name === 'RCTRawText' && !isText(view)) {
        this.phone.fail('a text', `"${child.props.text}" stands in no <Text>, and a phone does not show it`);
      }
      view.children.push(child);
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      this.roots = set;
      for (const view of this.all()) for (const child of view.children) child.parent = view;
      setTimeout(() => this.tellMounted());
    },
    // By these two an event finds the handlers around its view.
    getParentNode: (view: View) => view.parent?.instance,
    compareDocumentPosition: (view: View, other: View) =>
      [...within(view)].some(({ tag }) => tag === other.tag) ? CONTAINS : 0,
    dispatchCommand: (view: View, command: string, [x = 0, y = 0]: number[] = []) => {
      if (command === 'scrollTo') this.send(view, 'topScroll', scrolledTo(x, y));
    },
    measure: (_view: View, answer: Answer) => answer(0, 0, ROW.width, ROW.height, 0, 0),
    measureInWindow: (_view: View, answer: Answer) => answer(0, 0, ROW.width, ROW.height),
    setIsJSResponder() {},
    setNativeProps() {},
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation() {},
  };

  private tellMounted() {
    const views = this.all();
    this.followWindows(views);
    const covered = this.phone.isAndroid ? [] : views.filter(isScreen).slice(0, -1);
    const offScreen = new Set(covered.flatMap((screen) => [...within(screen)]));
    for (const view of views) {
      this.tellLife(view);
      // An iPhone takes covered screens off the screen, where no web view starts.
      if (!offScreen.has(view)) this.phone.pages.open(view);
    }
  }

  private followWindows(views: View[]) {
    const { isAndroid, fail } = this.phone;
    // In which order an iPhone puts in windows that come together.
    const present = this.roots.flatMap((root) => [...within(root, !isAndroid)]).filter(isWindow);
    for (const tag of this.windows.keys()) if (!present.some((window) => window.tag === tag)) this.windows.delete(tag);
    for (const window of present) this.windows.set(window.tag, window);
    if (isAndroid) return;
    if (present.some(({ name }) => /Modal/.test(name))) {
      fail('a window', "It is one of the system's: an iPhone opens no other beside it, and no page loads beneath it");
    }
    if (views.some((view) => isScroller(view) && isHeld(view))) {
      fail('a scroller', 'It lies in a view that takes touches: while that has one, an iPhone scrolls nothing');
    }
  }

  /** The system opens a screen of its own. An iPhone puts it beneath the app's windows. */
  openSystemScreen(name: string) {
    const present = this.phone.isAndroid ? [] : [...this.windows.keys()];
    setTimeout(() => {
      if (present.some((tag) => this.windows.has(tag))) this.phone.fail(name, 'A window of the app stays over it');
    }, SOON);
  }

  /** Each view hears once of what the system does with it. */
  private tellLife(view: View) {
    const tellOnce = (type: string, delay: number, event?: object) => {
      const key = `${view.tag} ${type}`;
      if (!this.told.has(key)) setTimeout(() => this.send(view, type, event), delay);
      this.told.add(key);
    };
    const { name, props } = view;
    if (props.onLayout) tellOnce('topLayout', 0, { layout: layoutOf(view) });
    if (isScreen(view)) {
      tellOnce('topWillAppear', 0);
      tellOnce('topAppear', MOVEMENT);
    }
    if (/MapView$/.test(name)) tellOnce('topMapReady', 0);
  }
}
