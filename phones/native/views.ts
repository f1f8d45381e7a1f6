import type { Phone } from './phone';

/** React never changes a view, but replaces it with a copy. */
export interface View {
  tag: number;
  name: string;
  // Each kind of view has its own props.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  props: Record<string, any>;
  children: View[];
  parent?: View;
  /** React's internal object for the view. */
  instance: { stateNode?: { canonical?: { currentProps: View['props'] } } };
}

// There is no layout. Each view has the size of the screen or of a row, and rows are below each other.
const SCREEN = { x: 0, y: 0, width: 360, height: 760 };
const ROW = { x: 0, y: 0, width: 360, height: 48 };
const fillsScreen = /Screen|ScrollView|SafeAreaProvider/;

const layoutOf = (view: View) =>
  fillsScreen.test(view.name) ? SCREEN : { ...ROW, y: ROW.height * (view.parent?.children.indexOf(view) ?? 0) };

const SCREEN_TRANSITION_MS = 350;

/** How quickly a modal has to close when the system opens its own screen. */
const MODAL_CLOSE_TIMEOUT_MS = 1000;

export const isText = ({ name }: View) => name === 'RCTText' || name === 'RCTVirtualText';
export const isModal = ({ name }: View) => /ModalHostView$|FullWindowOverlay$/.test(name);
const isScreen = ({ name }: View) => name === 'RNSScreen';
const isScroller = ({ name }: View) => /ScrollView$/.test(name);

/** The props that the app has set, including handlers. */
export const ownProps = ({ instance }: View) => instance.stateNode?.canonical?.currentProps;

/** Only searches up to the next modal, because iOS renders modals separately. */
function isInTouchArea(scroller: View): boolean {
  for (let around = scroller.parent; around && !isModal(around); around = around.parent) {
    if (!isScroller(around) && ownProps(around)?.onStartShouldSetResponder?.()) return true;
  }
  return false;
}

export function* withDescendants(view: View, isChildrenFirst = false): Generator<View> {
  if (!isChildrenFirst) yield view;
  for (const child of view.children) yield* withDescendants(child, isChildrenFirst);
  if (isChildrenFirst) yield view;
}

const DOCUMENT_POSITION_CONTAINED_BY = 16;

const scrolledTo = (x: number, y: number) => ({
  contentOffset: { x, y },
  contentSize: { width: 10 * SCREEN.width, height: 10 * SCREEN.height },
  layoutMeasurement: SCREEN,
  contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
  zoomScale: 1,
});

type MeasureCallback = (...numbers: number[]) => void;

export class Views {
  roots: View[] = [];
  /** Open modals by tag. The last one is in front. */
  readonly openModals = new Map<number, View>();
  private handleEvent!: (instance: View['instance'], type: string, event: object) => void;
  private sentEvents = new Set<string>();

  constructor(private phone: Phone) {}

  all = () => this.roots.flatMap((root) => [...withDescendants(root)]);

  send(view: View, type: string, event: object = {}) {
    if (this.phone.isClosed) return;
    try {
      this.handleEvent(view.instance, type, { target: view.tag, ...event });
    } catch (error) {
      this.phone.fail(`"${type}" of ${view.name}`, error);
    }
  }

  /** React calls these functions to render views. */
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
        this.phone.fail('a text', `"${child.props.text}" is not inside a <Text>, so phones do not show it`);
      }
      view.children.push(child);
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      this.roots = set;
      for (const view of this.all()) for (const child of view.children) child.parent = view;
      setTimeout(() => this.afterRender());
    },
    // React uses these two to find the event handlers of the views around the target.
    getParentNode: (view: View) => view.parent?.instance,
    compareDocumentPosition: (view: View, other: View) =>
      [...withDescendants(view)].some(({ tag }) => tag === other.tag) ? DOCUMENT_POSITION_CONTAINED_BY : 0,
    dispatchCommand: (view: View, command: string, [x = 0, y = 0]: number[] = []) => {
      if (command === 'scrollTo') this.send(view, 'topScroll', scrolledTo(x, y));
    },
    measure: (_view: View, answer: MeasureCallback) => answer(0, 0, ROW.width, ROW.height, 0, 0),
    measureInWindow: (_view: View, answer: MeasureCallback) => answer(0, 0, ROW.width, ROW.height),
    setIsJSResponder() {},
    setNativeProps() {},
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation() {},
  };

  private afterRender() {
    const views = this.all();
    this.trackModals(views);
    const covered = this.phone.isAndroid ? [] : views.filter(isScreen).slice(0, -1);
    const offScreen = new Set(covered.flatMap((screen) => [...withDescendants(screen)]));
    for (const view of views) {
      this.sendLifecycleEvents(view);
      // iOS detaches covered screens, so their web views do not start.
      if (!offScreen.has(view)) this.phone.pages.open(view);
    }
  }

  private trackModals(views: View[]) {
    const { isAndroid, fail } = this.phone;
    // If several modals open at the same time, iOS adds the inner ones first.
    const present = this.roots.flatMap((root) => [...withDescendants(root, !isAndroid)]).filter(isModal);
    for (const tag of this.openModals.keys())
      if (!present.some((modal) => modal.tag === tag)) this.openModals.delete(tag);
    for (const modal of present) this.openModals.set(modal.tag, modal);
    if (isAndroid) return;
    if (present.some(({ name }) => /Modal/.test(name))) {
      fail('Modal', 'On iOS, no other modal can open beside it, and web pages below it do not load');
    }
    if (views.some((view) => isScroller(view) && isInTouchArea(view))) {
      fail('a scroll view', 'It is inside a view that handles touches, so it does not scroll on iOS');
    }
  }

  /** On iOS, a modal that stays open would cover the system's screen. */
  openSystemScreen(name: string) {
    const present = this.phone.isAndroid ? [] : [...this.openModals.keys()];
    setTimeout(() => {
      if (present.some((tag) => this.openModals.has(tag))) this.phone.fail(name, 'A modal of the app covers it');
    }, MODAL_CLOSE_TIMEOUT_MS);
  }

  private sendLifecycleEvents(view: View) {
    const sendOnce = (type: string, delay: number, event?: object) => {
      const key = `${view.tag} ${type}`;
      if (!this.sentEvents.has(key)) setTimeout(() => this.send(view, type, event), delay);
      this.sentEvents.add(key);
    };
    const { name, props } = view;
    if (props.onLayout) sendOnce('topLayout', 0, { layout: layoutOf(view) });
    if (isScreen(view)) {
      sendOnce('topWillAppear', 0);
      sendOnce('topAppear', SCREEN_TRANSITION_MS);
    }
    if (/MapView$/.test(name)) sendOnce('topMapReady', 0);
  }
}
