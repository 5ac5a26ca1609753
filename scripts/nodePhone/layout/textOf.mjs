import { isField } from './kinds.mjs';
import { setLines } from './lines.mjs';

/** A text that shrinks to fit doesn't become smaller than this. */
const MIN_FONT_SIZE = 4;
const INHERITED = [
  'allowFontScaling',
  'color',
  'fontFamily',
  'fontSize',
  'letterSpacing',
  'lineHeight',
  'maxFontSizeMultiplier',
  'textDecorationLine',
  'textTransform',
];

function styleOf({ props }, outer) {
  const ownStyles = INHERITED.filter((name) => props[name] !== undefined && props[name] !== null);
  return { ...outer, ...Object.fromEntries(ownStyles.map((name) => [name, props[name]])) };
}

function fontOf(style, { fontScale }) {
  const maxScale = style.maxFontSizeMultiplier || Number.POSITIVE_INFINITY;
  const scale = style.allowFontScaling === false ? 1 : Math.min(fontScale, maxScale);
  return {
    family: style.fontFamily,
    size: (style.fontSize ?? 14) * scale,
    lineHeight: (style.lineHeight ?? 0) * scale,
    spacing: (style.letterSpacing ?? 0) * scale,
  };
}

/** The runs of a text and of the texts inside it; `sizeOf` gives the size of a view inside it. */
function runsOf(view, screen, sizeOf, outer = {}) {
  const style = styleOf(view, outer);
  const runs = view.children.flatMap((child) => {
    if (child.name === 'RCTVirtualText') return runsOf(child, screen, sizeOf, style);
    if (child.name !== 'RCTRawText') return { view: sizeOf(child), inline: child };
    const text = String(child.props.text ?? '');
    const { color, textDecorationLine: ruled, textTransform } = style;
    const displayedText = textTransform === 'uppercase' ? text.toUpperCase() : text;
    return { text: displayedText, font: fontOf(style, screen), color, ruled };
  });
  // An empty text is as high as one with letters.
  return runs.length ? runs : [{ text: '', font: fontOf(style, screen) }];
}

/** What a field shows: its text, or its placeholder. */
function runsOfField({ props }, screen) {
  const text = String(props.text || props.value || '');
  const typed = props.secureTextEntry ? '•'.repeat(text.length) : text;
  const color = typed ? props.color : (props.placeholderTextColor ?? 0xff999999);
  return [
    {
      text: typed || props.placeholder || ' ',
      font: fontOf(props, screen),
      color,
      ruled: 'none',
    },
  ];
}

const shrunk = (runs, factor) =>
  runs.map((run) =>
    run.view
      ? run
      : { ...run, font: { ...run.font, size: Math.max(MIN_FONT_SIZE, run.font.size * factor) } },
  );

/** The text of a view. `linesIn` breaks it into lines for any width and height. */
export function textOf(view, { system, screen, sizeOf }) {
  const isTyped = isField(view);
  const originalRuns = isTyped ? runsOfField(view, screen) : runsOf(view, screen, sizeOf);
  const isOneLine = isTyped && !view.props.multiline && !view.name.includes('Multiline');
  const maxLines = view.props.numberOfLines || Number.POSITIVE_INFINITY;
  const isPadded = system === 'android' && view.props.includeFontPadding !== false;

  function set(width, height) {
    const room = isOneLine ? Number.POSITIVE_INFINITY : width;
    const smallest = view.props.adjustsFontSizeToFit ? 0.3 : 1;
    for (let factor = 1; ; factor -= 0.05) {
      const runs = shrunk(originalRuns, factor);
      const lines = setLines(runs, { room, maxLines, isPadded });
      const fits = !lines.isCut && lines.height <= height + 0.1;
      if (fits || factor <= smallest) return { runs, ...lines };
    }
  }

  const cache = new Map();
  return {
    linesIn(width, height = Number.POSITIVE_INFINITY) {
      const key = `${width} ${height}`;
      if (!cache.has(key)) cache.set(key, set(width, height));
      return cache.get(key);
    },
  };
}
