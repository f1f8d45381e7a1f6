/*
 * Works out what a person could read and touch in the tree of views. A walk from the front modal,
 * or from the roots if no modal is open, leaves out what is covered. For reading, opaque views
 * cover others; for touching, views that stop touches do. Texts, fields and controls are then
 * picked from the views that remain, afresh on each call.
 */
import { isModal, isText, ownProps, type View, type Views, withDescendants } from './views';

/** A complete label or visible string, or a pattern that matches part of one. */
export type TextMatcher = string | RegExp;

export const matches = (text: string, wanted: TextMatcher) =>
  wanted instanceof RegExp ? wanted.test(text) : text === wanted;

const isField = ({ name }: View) => /TextInput/.test(name);
export const isSwitch = ({ name }: View) => /Switch$/.test(name);

const labelOf = ({ props }: View): string => props.accessibilityLabel ?? props['aria-label'] ?? '';
const textOf = (view: View) => [...withDescendants(view)].map(({ props }) => props.text ?? '').join('');

/**
 * Empty names are skipped, so a pattern that matches an empty string does not find nameless views.
 */
const isCalled = (view: View, name: TextMatcher) =>
  [labelOf(view), isText(view) && textOf(view), view.props.placeholder].some((own) => own && matches(own, name));

const fillsParent = ({ props }: View) =>
  props.position === 'absolute' && [props.top, props.left, props.bottom, props.right].every((edge) => edge === 0);
/**
 * The top byte of the colour is its alpha: 0xff102030 gives 0xff, but 0x80102030 gives 0x80. `>>>`
 * also handles colours stored as negative numbers, and a missing colour gives 0.
 */
const isOpaque = ({ name, props }: View) => name === 'RNSScreen' || props.backgroundColor >>> 24 === 0xff;
const stopsTouches = ({ props }: View) => !['none', 'box-none'].includes(props.pointerEvents);

/** A view covers the siblings behind it if it fills their parent and `hides` returns true. */
function* uncovered(view: View, hides: (view: View) => boolean): Generator<View> {
  yield view;
  const children = view.children.filter((child) => child.props.display !== 'none' && !isModal(child));
  // `filter` has made a new array, so sorting leaves the view's own children alone. Equal `zIndex`
  // values keep their order.
  children.sort((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0));
  const top = children.findLastIndex((child) => fillsParent(child) && hides(child));
  // The covering child itself stays: if the second of three covers, `top` is 1 and the last two
  // remain. Without a cover, -1 becomes 0 and all remain.
  for (const child of children.slice(Math.max(top, 0))) yield* uncovered(child, hides);
}

function inFront(views: Views, hides: (view: View) => boolean): View[] {
  const modal = [...views.openModals.values()].at(-1);
  return (modal?.children ?? views.roots).flatMap((view) => [...uncovered(view, hides)]);
}

function textFrom(view: View): string {
  const { name, props, parent } = view;
  const withState = (state: string) => `${labelOf(view)} [${state}]`.trimStart();
  if (isField(view)) {
    const typed: string = props.text ?? '';
    return withState(props.secureTextEntry ? '•'.repeat(typed.length) : typed);
  }
  const isOn = isSwitch(view) ? (props.on ?? props.value) : props.accessibilityState?.checked;
  if (isOn !== undefined) return withState(isOn ? 'on' : 'off');
  // The outer text already includes the strings of the texts nested in it.
  if (isText(view)) return parent && isText(parent) ? '' : textOf(view);
  if (name === 'RNCWebView') return (props.newSource ?? props.source).uri;
  return textOf(view) ? '' : labelOf(view);
}

export const textsOn = (views: Views) => inFront(views, isOpaque).map(textFrom).filter(Boolean);

/** The title of a screen's native header is the name of its route. */
export const routeOn = (views: Views): string | undefined =>
  views.all().findLast(({ name }) => name === 'RNSScreenStackHeaderConfig')?.props.title;

const touchable = (views: Views) => inFront(views, stopsTouches);

export const fieldCalled = (views: Views, name: TextMatcher) =>
  touchable(views).find((view) => isField(view) && view.props.editable !== false && isCalled(view, name));

function takesTouches(view: View): boolean {
  const props = ownProps(view);
  return isSwitch(view) || Boolean(props?.onResponderRelease && props.onStartShouldSetResponder?.());
}

/**
 * The nearest control wins, but the walk continues to the root, because a view further out can
 * still rule it out.
 */
function controlAround(view: View): View | undefined {
  let control: View | undefined;
  for (let around: View | undefined = view; around; around = around.parent) {
    // Touches pass through this view and its descendants.
    if (around.props.pointerEvents === 'none') control = undefined;
    else if (!control && takesTouches(around)) control = around;
  }
  return control;
}

export const controlsCalled = (views: Views, name: TextMatcher): View[] => {
  const named = touchable(views).filter((view) => !isField(view) && isCalled(view, name));
  // A label and a text in the same button lead to one control, which the set keeps once.
  return [...new Set(named.map(controlAround))].filter((control) => control !== undefined);
};
