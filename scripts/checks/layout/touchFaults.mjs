import { isList } from '../../nodePhone/layout/kinds.mjs';
import { touchesOn } from '../../nodePhone/layout/touches.mjs';
import { across, common, down } from './rects.mjs';

/** The width and height that a thumb needs, 40 points, less one for rounding. */
const THUMB = 39;
/** Smaller differences don't matter to a finger. In points. */
const TOLERANCE = 4;
/** The places where a control is tapped, as fractions of its width and height. */
const FRACTIONS = [0.5, 0.25, 0.75, 0.1, 0.9];

const wordsIn = ({ name, props, children }) =>
  name === 'RCTRawText' ? props.text : children.map(wordsIn).join(' ');
const nameOf = ({ view }) =>
  (view.props.accessibilityLabel || view.props.placeholder || wordsIn(view)).trim().slice(0, 60);

const isIn = (part, outer) => !!part && (part === outer || isIn(part.outer, outer));
const holds = ({ rect }, [x, y]) =>
  x > rect.left && x < rect.right && y > rect.top && y < rect.bottom;
/** Whether a control lies on another one, like a heart on a card. */
const liesOn = ({ rect }, other) =>
  holds(other, [(rect.left + rect.right) / 2, (rect.top + rect.bottom) / 2]);

/** The list that a control is in, and what is visible of the control when the list shows it. */
function visiblePartOf(control, screen) {
  let visible = common(control.rect, { ...control.rect, left: 0, right: screen.width });
  for (let part = control.outer; part.view; part = part.outer) {
    if (isList(part.view)) {
      const { left, right } = part.rect;
      return { list: part, visible: common(visible, { ...visible, left, right }) };
    }
    if (part.clips) visible = common(visible, part.rect);
  }
  return { visible };
}

/** What is hit by a tap outside of the screen. */
const OFF_SCREEN = {};

/** How far from a point, in one direction, taps hit a control, and how much free space follows. */
function reachOf(control, [x, y], [stepX, stepY], at) {
  const next = (steps) => at(x + stepX * steps, y + stepY * steps);
  let tappable = 0;
  while (tappable < THUMB && next(tappable + 1) === control) tappable += 1;
  const isFree = (other) => !other || isIn(control, other);
  let free = 0;
  while (free < THUMB && isFree(next(tappable + free + 1))) free += 1;
  return { tappable, free };
}

/** The controls on a phone's screen that a thumb can't hit. */
export function touchFaults(phone) {
  const { layout, screen } = phone;
  const touches = touchesOn(phone);

  /** Whether a place in a list stays covered, however the list is scrolled. */
  function isCovered(list, [x, y]) {
    const content = list.view.children.find(({ name }) => !name.includes('Refresh'));
    const scrolled = layout.scrolledBy(list.view).y;
    const most = layout.frameOf(content).height - down(list.rect) - scrolled;
    return FRACTIONS.every((part) => {
      const by = y - list.rect.top - down(list.rect) * part;
      const further = Math.max(Math.min(by, most), -scrolled);
      return touches.controlAt(x, y - further, list, further) !== touches.controlIn(list, x, y);
    });
  }

  function faultsOf(control) {
    const { visible, list } = visiblePartOf(control, screen);
    const [width, height] = [across(visible), down(visible)];
    // The control is mostly hidden: the shopper scrolls its row first.
    if (height < 1 || width < 1 || width < across(control.rect) / 2) return [];
    // The dimmed background of a dialog.
    if (width >= screen.width && height >= screen.height * 0.9) return [];

    const at = (x, y) => (list ? touches.controlIn(list, x, y) : touches.controlAt(x, y));
    const spots = FRACTIONS.flatMap((y) =>
      FRACTIONS.map((x) => [visible.left + width * x, visible.top + height * y]),
    );
    const middle = spots.find(([x, y]) => at(x, y) === control);
    if (!middle) return ['is covered by something else'];

    const isOnScreen = (x, y) =>
      x > 0 && x < screen.width && (!!list || (y > 0 && y < screen.height));
    const reach = (...step) =>
      reachOf(control, middle, step, (x, y) => (isOnScreen(x, y) ? at(x, y) : OFF_SCREEN));
    const lengths = [
      [reach(-1, 0), reach(1, 0)],
      [reach(0, -1), reach(0, 1)],
    ].map(([one, other]) => ({
      tappable: one.tappable + 1 + other.tappable,
      free: one.free + other.free,
    }));
    const isSmall = lengths.some(
      ({ tappable, free }) => Math.min(THUMB, tappable + free) - tappable >= TOLERANCE,
    );

    const thief = spots
      .map((spot) => [spot, at(...spot)])
      .find(
        ([spot, other]) =>
          other && !isIn(other, control) && !liesOn(other, control) && !holds(other, spot),
      )?.[1];
    // Some part of a taller control can always be hit.
    const isLow = list && height < 2 * THUMB;

    return [
      isSmall &&
        `reacts to taps only on ${lengths.map(({ tappable }) => tappable).join(' × ')} points, with free space around`,
      thief && `is partly covered by the tap area of "${nameOf(thief)}"`,
      isLow &&
        spots.some((spot) => isCovered(list, spot)) &&
        'is partly covered, however the page is scrolled',
    ].filter(Boolean);
  }

  return touches.controls.flatMap((control) =>
    faultsOf(control).map((fault) => `"${nameOf(control)}" ${fault}`),
  );
}
