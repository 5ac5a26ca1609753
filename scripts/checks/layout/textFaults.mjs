import { isDrawing, isShown, isText, isWindow } from '../../nodePhone/layout/kinds.mjs';

/** Points that nobody sees. */
const LITTLE = 3;

const across = ({ left, right }) => right - left;
const down = ({ top, bottom }) => bottom - top;
const common = (one, other) => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});
const rectOf = ({ x, y, width, height }) => ({
  left: x,
  top: y,
  right: x + width,
  bottom: y + height,
});

/** Whether a line ends within a word. */
const breaksWord = ({ text, ends }) =>
  ends.slice(0, -1).some((end) => /\w\w/.test(text.slice(end - 1, end + 1)));

/** What a shopper can't read of a phone's screen. */
export function textFaults({ layout, screen, views }) {
  const faults = [];
  const texts = [];

  function look(view, { seen, plane, scrolls }) {
    if (!isShown(view) || view.props.opacity === 0) return;
    const { props } = view;
    const rect = rectOf(layout.placeOf(view));
    if (isText(view)) return read(view, rect, { seen, plane, scrolls });
    if (isDrawing(view)) return;
    if (isWindow(view)) return lookIn(view.children, view);
    const isScroll = props.overflow === 'scroll';
    const isAbove = props.position === 'absolute' || props.zIndex;
    for (const child of view.children)
      look(child, {
        seen: isScroll || props.overflow === 'hidden' ? common(seen, rect) : seen,
        plane: isAbove ? view : plane,
        scrolls: {
          across: scrolls.across || (isScroll && props.flexDirection === 'row'),
          down: scrolls.down || (isScroll && props.flexDirection !== 'row'),
        },
      });
  }

  function read(view, rect, { seen, plane, scrolls }) {
    const text = layout.linesOf(view);
    const words = text.text.trim();
    if (!words) return;
    const fault = (what) => faults.push(`"${words.slice(0, 60)}" ${what}`);
    if (text.height > text.room.height + LITTLE) fault('is cut below');
    if (text.isCut && view.props.numberOfLines === 1) fault('ends with an ellipsis');
    if (breaksWord(text)) fault('breaks within a word');
    const place = { center: 0.5, right: 1 }[view.props.textAlign] ?? 0;
    const left = rect.left + text.room.left + (text.room.width - text.width) * place;
    const top = rect.top + text.room.top;
    const drawn = { left, top, right: left + text.width, bottom: top + text.height };
    const shown = common(drawn, seen);
    if (!scrolls.across && across(shown) < across(drawn) - LITTLE) fault('is cut at its side');
    if (!scrolls.down && down(shown) < down(drawn) - LITTLE) fault('is cut above or below');
    if (across(shown) > LITTLE && down(shown) > LITTLE) texts.push({ words, plane, shown });
  }

  function lookIn(tree, plane) {
    const seen = { left: 0, top: 0, right: screen.width, bottom: screen.height };
    for (const view of tree) look(view, { seen, plane, scrolls: {} });
  }
  lookIn(views(), null);

  texts.forEach((one, index) => {
    for (const other of texts.slice(index + 1)) {
      const both = common(one.shown, other.shown);
      if (one.plane === other.plane && across(both) > LITTLE && down(both) > LITTLE)
        faults.push(`"${one.words}" and "${other.words}" lie over each other`);
    }
  });
  return faults;
}
