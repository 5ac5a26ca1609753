import { isField, isLeaf, isShown, isSwitch, isWindow } from './kinds.mjs';

const isSet = (value) => value !== undefined && value !== null && value !== false;
/** On Android, Expo's views take no taps outside their own rectangle, whatever their style says. */
const clips = ({ name, props }) =>
  (props.overflow ?? 'visible') !== 'visible' || name.startsWith('ViewManagerAdapter');
const has = (props, names) =>
  Object.keys(props).some((name) => names.test(name) && isSet(props[name]));

/** Whether a view keeps its children on phones. Those of a plain view are moved to its parent. */
const keepsChildren = (view) =>
  view.name !== 'RCTView' ||
  clips(view) ||
  view.props.collapsable === false ||
  (view.props.opacity ?? 1) !== 1 ||
  view.props.pointerEvents === 'box-only' ||
  has(
    view.props,
    /^(accessible|elevation|nativeID|removeClipped.*|transform|zIndex|on(Click|Touch|Pointer|Responder|StartShould|MoveShould).*)$/,
  );

/** Whether a plain view exists on phones: they leave out views that only lay out others. */
const exists = ({ props }) =>
  has(props, /^(backgroundColor|boxShadow|focusable|testID|border.*Width)$/);

const takesTaps = (view) => isField(view) || isSwitch(view) || !!view.props.onClick;

const rectOf = ({ x, y, width, height }, slop = 0) => {
  const {
    left = 0,
    top = 0,
    right = 0,
    bottom = 0,
  } = typeof slop === 'number' ? { left: slop, top: slop, right: slop, bottom: slop } : slop;
  return { left: x - left, top: y - top, right: x + width + right, bottom: y + height + bottom };
};

/**
 * Finds what a finger hits on a phone's screen. Both systems search the views from front to back. A
 * view is hit within its `hitSlop`, as far as the views around it don't clip that.
 */
export function touchesOn({ layout, screen, views }) {
  const controls = [];

  function partsOf(children, outer, control) {
    const parts = children
      .filter((view) => isShown(view) && !isWindow(view) && view.props.pointerEvents !== 'none')
      .flatMap((view) => {
        const frame = layout.placeOf(view);
        const part = {
          view,
          outer,
          control,
          inner: [],
          rect: rectOf(frame),
          reach: rectOf(frame, view.props.hitSlop ?? 0),
          clips: clips(view),
          takes: view.props.pointerEvents,
          level: 0,
        };
        if (takesTaps(view)) {
          part.control = part;
          controls.push(part);
        }
        const isOwner = keepsChildren(view);
        const inner = isLeaf(view)
          ? []
          : partsOf(view.children, isOwner ? part : outer, part.control);
        if (isOwner) return [Object.assign(part, { inner, level: view.props.zIndex ?? 0 })];
        return exists(view) ? [part, ...inner] : inner;
      });
    return parts.sort((one, other) => one.level - other.level);
  }

  const windows = [];
  const findWindows = (view) => {
    if (!isShown(view)) return;
    if (isWindow(view) && view.children.length) windows.push(view);
    view.children.forEach(findWindows);
  };
  views().forEach(findWindows);
  const all = rectOf({ x: 0, y: 0, ...screen });
  const root = { rect: all, reach: all, clips: true, takes: 'box-none' };
  root.inner = partsOf(windows.at(-1)?.children ?? views(), root);

  /** Finds what a tap hits after `list` has been scrolled down `by` more points. */
  function hit(part, x, y, list, by) {
    const { reach, takes } = part;
    const isIn = x >= reach.left && x < reach.right && y >= reach.top && y < reach.bottom;
    if (part.clips && !isIn) return null;
    if (takes !== 'box-only')
      for (const inner of part.inner.toReversed()) {
        const found = hit(inner, x, part === list ? y + by : y, list, by);
        if (found) return found;
      }
    return isIn && takes !== 'box-none' ? part : null;
  }

  return {
    controls,
    /** The control that a tap hits after `list` has been scrolled down `by` more points. */
    controlAt: (x, y, list, by = 0) => hit(root, x, y, list, by)?.control,
    /** The same in a list, as if it showed all of its content at once. */
    controlIn: (list, x, y) =>
      hit({ ...list, reach: { ...list.reach, top: -Infinity, bottom: Infinity } }, x, y)?.control,
  };
}
