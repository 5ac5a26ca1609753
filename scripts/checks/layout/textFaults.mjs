import { isDrawing, isField, isShown, isText, isWindow } from '../../nodePhone/layout/kinds.mjs';
import { across, common, down } from './rects.mjs';

/** Smaller differences can't be seen. In points. */
const TOLERANCE = 3;

const rectOf = ({ x, y, width, height }) => ({
  left: x,
  top: y,
  right: x + width,
  bottom: y + height,
});

/** A rotated view isn't clipped along its rectangle, so it isn't checked. */
const isTurned = ({ props: { transform } }) =>
  Array.isArray(transform) && transform.some((step) => 'rotate' in step);

/** Texts beyond the edge of a list aren't cut off: the shopper can scroll to them. */
const [ALL_ACROSS, ALL_DOWN] = [
  { left: Number.NEGATIVE_INFINITY, right: Number.POSITIVE_INFINITY },
  { top: Number.NEGATIVE_INFINITY, bottom: Number.POSITIVE_INFINITY },
];

/** Whether a line ends within a word. */
const breaksWord = ({ text, ends }) =>
  ends.slice(0, -1).some((end) => /\w\w/.test(text.slice(end - 1, end + 1)));

/** What a shopper can't read of a phone's screen. */
export function textFaults({ layout, screen, views }) {
  const faults = [];
  const texts = [];

  /** `visible` is the area that no parent clips; texts on different planes may overlap. */
  function look(view, visible, plane) {
    if (!isShown(view) || view.props.opacity === 0) return;
    const { props } = view;
    const rect = rectOf(layout.placeOf(view));
    if (isText(view)) return read(view, rect, visible, plane);
    if (isField(view)) return readHint(view);
    if (isDrawing(view) || isTurned(view)) return;
    if (isWindow(view)) return lookIn(view.children, view);
    const isList = props.overflow === 'scroll';
    const inner = isList || props.overflow === 'hidden' ? common(visible, rect) : visible;
    const around = isList
      ? { ...inner, ...(props.flexDirection === 'row' ? ALL_ACROSS : ALL_DOWN) }
      : inner;
    const isApart = isList || props.position === 'absolute' || props.zIndex;
    for (const child of view.children) look(child, around, isApart ? view : plane);
  }

  function read(view, rect, visible, plane) {
    const text = layout.linesOf(view);
    const words = text.text.trim();
    if (!words) return;
    const fault = (what) => faults.push(`"${words.slice(0, 60)}" ${what}`);
    if (text.height > text.room.height + TOLERANCE) fault('is cut off at the bottom');
    if (text.isCut && view.props.numberOfLines === 1) fault('ends with an ellipsis');
    if (breaksWord(text)) fault('breaks within a word');
    const alignment = { center: 0.5, right: 1 }[view.props.textAlign] ?? 0;
    const left = rect.left + text.room.left + (text.room.width - text.width) * alignment;
    const top = rect.top + text.room.top;
    const drawn = { left, top, right: left + text.width, bottom: top + text.height };
    const visiblePart = common(drawn, visible);
    if (across(visiblePart) < across(drawn) - TOLERANCE) fault('is cut off on the left or right');
    if (down(visiblePart) < down(drawn) - TOLERANCE) fault('is cut off at the top or bottom');
    texts.push({ words, plane, visiblePart });
  }

  /** A field scrolls a typed text, but not its placeholder. */
  function readHint(view) {
    const { text, value, placeholder, multiline } = view.props;
    const { width, room } = layout.linesOf(view);
    if (placeholder && !text && !value && !multiline && width > room.width + TOLERANCE)
      faults.push(`"${placeholder}" is too long for its field`);
  }

  function lookIn(tree, plane) {
    const visible = { left: 0, top: 0, right: screen.width, bottom: screen.height };
    for (const view of tree) look(view, visible, plane);
  }
  lookIn(views(), null);

  texts.forEach((one, index) => {
    for (const other of texts.slice(index + 1)) {
      const both = common(one.visiblePart, other.visiblePart);
      if (one.plane === other.plane && across(both) > TOLERANCE && down(both) > TOLERANCE)
        faults.push(`"${one.words}" and "${other.words}" overlap`);
    }
  });
  return faults;
}
