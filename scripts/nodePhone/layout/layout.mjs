import Yoga, { Edge, Errata, MeasureMode, PositionType } from 'yoga-layout';
import { isField, isLeaf, isSwitch, isText, isWindow } from './kinds.mjs';
import { applyStyles, layoutStyles } from './styles.mjs';
import { textOf } from './textOf.mjs';

const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };
/** The sizes that native code gives its switches; nothing inside them is laid out. */
const SWITCHES = { RCTSwitch: { width: 51, height: 31 }, AndroidSwitch: { width: 47, height: 27 } };
/** Android's default padding of a field: the side, the points, and the styles that replace it. */
const FIELD_PADDING = [
  ['paddingLeft', 4, ['padding', 'paddingHorizontal', 'paddingStart']],
  ['paddingRight', 4, ['padding', 'paddingHorizontal', 'paddingEnd']],
  ['paddingTop', 10, ['padding', 'paddingVertical']],
  ['paddingBottom', 11, ['padding', 'paddingVertical']],
];

/**
 * Lays out what React Native renders, with the same engine and settings as phones. Views that a new
 * render doesn't change keep their layout. `refuse` is called with styles that phones can't read.
 */
export function createLayout(system, screen, refuse = () => {}) {
  const config = Yoga.Config.create();
  config.setErrata(Errata.All);
  // If Yoga rounded to pixels, unchanged views would shrink a little with each render.
  config.setPointScaleFactor(0);
  const plain = Yoga.Node.create(config);
  const root = { node: Yoga.Node.create(config), children: [] };
  const boxes = new Map();

  const sizeOf = (view) => {
    const { node } = boxFor(view, null);
    node.calculateLayout(undefined, undefined);
    return { width: node.getComputedWidth(), height: node.getComputedHeight() };
  };

  const toPixels = (length) => Math.ceil((length + 0.001) * screen.scale) / screen.scale;
  const within = (length, mode, room) => {
    if (mode === MeasureMode.Exactly) return room;
    return mode === MeasureMode.AtMost ? Math.min(length, room) : length;
  };
  const measureText = (box) => (width, widthMode, height, heightMode) => {
    const room = widthMode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width;
    const text = box.text.linesIn(room);
    const fills = (text.isWrapped || text.isCut) && room < Number.POSITIVE_INFINITY;
    return {
      width: within(fills ? width : toPixels(text.width), widthMode, width),
      height: within(toPixels(text.height), heightMode, height),
    };
  };

  /** The styles of a view with those that native code adds. */
  function propsOf(view) {
    if (system !== 'android' || !isField(view)) return view.props;
    const defaults = FIELD_PADDING.filter(([, , names]) =>
      names.every((name) => !(name in view.props)),
    );
    return { ...Object.fromEntries(defaults), ...view.props };
  }

  function style(box) {
    const { node, view } = box;
    const styles = layoutStyles(propsOf(view));
    const key = JSON.stringify(styles);
    if (key === box.styles) return;
    box.styles = key;
    node.copyStyle(plain);
    applyStyles(node, styles, refuse);
    if (isWindow(view)) {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(screen.width);
      node.setHeight(screen.height);
    }
  }

  function boxFor(view, parent) {
    const oldBox = boxes.get(view.tag);
    if (oldBox?.view === view) return oldBox;
    const box = oldBox ?? { node: Yoga.Node.create(config), children: [] };
    boxes.set(view.tag, Object.assign(box, { view, parent }));
    style(box);
    if (isText(view) || isField(view)) {
      box.text = textOf(view, { system, screen, sizeOf });
      if (oldBox) box.node.markDirty();
      else box.node.setMeasureFunc(measureText(box));
    } else if (isSwitch(view) && !oldBox) box.node.setMeasureFunc(() => SWITCHES[view.name]);
    if (!isLeaf(view)) placeChildren(box, view.children);
    return box;
  }

  function placeChildren(box, views) {
    const children = views.map((view) => boxFor(view, box));
    if (
      children.length === box.children.length &&
      children.every((one, i) => one === box.children[i])
    )
      return;
    for (const child of box.children) {
      box.node.removeChild(child.node);
      if (!children.includes(child)) forget(child);
    }
    for (const [index, child] of children.entries()) box.node.insertChild(child.node, index);
    box.children = children;
  }

  function forget(box) {
    boxes.delete(box.view.tag);
    for (const child of box.children) forget(child);
    box.node.free();
  }

  const frameOf = ({ node }) => {
    const { left, top, width, height } = node.getComputedLayout();
    return { x: left, y: top, width, height };
  };
  function cornerOf(box) {
    if (!box || box === root || isWindow(box.view)) return { x: 0, y: 0 };
    const { x, y } = frameOf(box);
    const outer = cornerOf(box.parent);
    const scrolled = box.parent?.scrolled ?? NOWHERE;
    const moved = movedBy(box.view.props.transform);
    return { x: outer.x + x - scrolled.x + moved.x, y: outer.y + y - scrolled.y + moved.y };
  }

  return {
    draw(views) {
      placeChildren(root, views);
      root.node.setWidth(screen.width);
      root.node.setHeight(screen.height);
      root.node.calculateLayout(screen.width, screen.height);
    },
    /** The views that are new or were laid out anew since the last call, from the outside in. */
    changed() {
      const changedViews = [];
      const visit = (box) => {
        if (box.seen === box.view && !box.node.hasNewLayout()) return;
        box.seen = box.view;
        box.node.markLayoutSeen();
        changedViews.push(box.view);
        // The views inside a hidden one are reported once it is shown.
        if (box.view.props.display !== 'none') box.children.forEach(visit);
      };
      root.children.forEach(visit);
      return changedViews;
    },
    /** The position and size of a view, relative to the view around it. */
    frameOf(view) {
      const box = boxes.get(view?.tag);
      return box ? frameOf(box) : NOWHERE;
    },
    /** The position and size of a view on the screen. */
    placeOf(view) {
      const box = boxes.get(view?.tag);
      return box ? { ...frameOf(box), ...cornerOf(box) } : NOWHERE;
    },
    /** The position and size of a view, relative to an outer one, as if nothing was scrolled. */
    placeIn(view, outer) {
      const [box, end] = [view, outer].map(({ tag }) => boxes.get(tag));
      if (!box || !end) return NOWHERE;
      const frame = { ...frameOf(box), x: 0, y: 0 };
      for (let part = box; part && part !== end; part = part.parent) {
        const { x, y } = frameOf(part);
        frame.x += x;
        frame.y += y;
      }
      return frame;
    },
    /** The view around another one. */
    parentOf: (view) => boxes.get(view.tag)?.parent?.view,
    /** How far a list has been scrolled. */
    scrolledBy: (view) => boxes.get(view.tag)?.scrolled ?? NOWHERE,
    scroll(view, offset) {
      boxes.get(view.tag).scrolled = offset;
    },
    /** The text and the width of each line. */
    wordsOf(view) {
      const { runs, ends, lines } = this.linesOf(view);
      const words = runs.map((run) => run.text ?? ' ').join('');
      return lines.map(({ width }, line) => ({
        text: words.slice(ends[line - 1] ?? 0, ends[line]),
        width,
      }));
    },
    /** The lines of a view's text at the view's current size, and the room inside its padding. */
    linesOf(view) {
      const { node, text } = boxes.get(view.tag);
      const around = (edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge);
      const [left, top, right, bottom] = [Edge.Left, Edge.Top, Edge.Right, Edge.Bottom].map(around);
      const width = node.getComputedWidth() - left - right;
      const height = node.getComputedHeight() - top - bottom;
      return { ...text.linesIn(width, height), room: { left, top, width, height } };
    },
  };
}

const movedBy = (transform) => {
  const steps = Array.isArray(transform) ? transform : [];
  const sum = (name) => steps.reduce((all, step) => all + (Number(step[name]) || 0), 0);
  return { x: sum('translateX'), y: sum('translateY') };
};
