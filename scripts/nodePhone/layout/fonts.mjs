import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';

/** The files of the app's fonts, by the names that styles use. */
const FILES = {
  'Gotham-Light': 'App/assets/fonts/regular.ttf',
  'Gotham-Book': 'App/assets/fonts/medium.ttf',
  'Gotham-Bold': 'App/assets/fonts/bold.ttf',
  MonospaceBold: 'App/assets/fonts/monospace-bold.ttf',
};
/** Takes the place of the system's own font. */
const SYSTEM_FONT = 'Gotham-Light';

/** CSS with which a page in a browser uses the same fonts. */
export const fontFaces = () =>
  Object.entries(FILES)
    .map(([family, file]) => {
      const data = readFileSync(file).toString('base64');
      return `@font-face { font-family: "${family}"; src: url(data:font/ttf;base64,${data}) }`;
    })
    .join('');

/** The width of letters that a font lacks, relative to its size. Most are emoji: square ones. */
const WIDTH_OF_OTHERS = 1;

const fonts = new Map();
function fontOf(family) {
  const name = family in FILES ? family : SYSTEM_FONT;
  if (!fonts.has(name)) {
    const { buffer, byteOffset, length } = readFileSync(FILES[name]);
    const font = opentype.parse(buffer.slice(byteOffset, byteOffset + length));
    fonts.set(name, { font, widths: new Map() });
  }
  return fonts.get(name);
}

function measure(font, text) {
  const ownLetters = [...text].filter((letter) => font.charToGlyphIndex(letter) > 0).join('');
  const others = [...text].length - [...ownLetters].length;
  return (
    font.getAdvanceWidth(ownLetters, 1, { features: { liga: true } }) + others * WIDTH_OF_OTHERS
  );
}

/** The width of a text in one line. */
export function widthOf({ family, size, spacing }, text) {
  const { font, widths } = fontOf(family);
  if (!widths.has(text)) widths.set(text, measure(font, text));
  // Fonts are drawn in sizes of whole 64ths.
  return (widths.get(text) * Math.floor(size * 64)) / 64 + spacing * text.length;
}

/**
 * How far a line reaches above and below its baseline. With a padding, the first and the last line
 * of a text have room for the font's highest and lowest letters (`top` and `bottom`).
 */
export function heightsOf({ family, size, lineHeight }, isPadded = false) {
  const { tables } = fontOf(family).font;
  const scale = size / tables.head.unitsPerEm;
  const ascent = tables.hhea.ascender * scale;
  const descent = -tables.hhea.descender * scale;
  if (lineHeight) {
    // Both systems draw the letters in the middle of the line.
    const halfLeading = (lineHeight - ascent - descent) / 2;
    const [above, below] = [ascent + halfLeading, descent + halfLeading];
    return { ascent: above, descent: below, top: above, bottom: below };
  }
  if (!isPadded) return { ascent, descent, top: ascent, bottom: descent };
  const top = Math.max(tables.head.yMax * scale, ascent);
  const bottom = Math.max(-tables.head.yMin * scale, descent);
  return { ascent, descent, top, bottom };
}
