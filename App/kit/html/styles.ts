import type { TextStyle } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { colors, fonts } from '@/theme';

export type HtmlStyle = Omit<TextStyle, 'cursor'>;
/** Styles by tag name or by class name. */
export type HtmlStyles = Record<string, HtmlStyle>;

const heading = { fontFamily: fonts.bold, color: colors.secondary, marginBottom: 8 };

/** How HTML looks before a screen's own styles. */
export const plainStyles: HtmlStyles = {
  h1: { ...heading, fontSize: 22, lineHeight: 28 },
  h2: { ...heading, fontSize: 18, lineHeight: 24 },
  h3: { ...heading, fontSize: 16, lineHeight: 22 },
  h4: { ...heading, fontSize: 14, lineHeight: 20 },
  p: { marginBottom: 12 },
  ul: { marginBottom: 12 },
  ol: { marginBottom: 12 },
  a: { color: colors.tertiary, textDecorationLine: 'underline' },
  b: { fontFamily: fonts.bold },
  strong: { fontFamily: fonts.bold },
  th: { fontFamily: fonts.bold },
  em: { fontStyle: 'italic' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  center: { textAlign: 'center' },
  hr: { height: 1, marginVertical: 12, backgroundColor: colors.lightGrey },
};

/** What a text may set for itself, with the values that phones know. */
const ownStyles: Partial<Record<string, [name: keyof HtmlStyle, values: RegExp]>> = {
  color: ['color', /./],
  'background-color': ['backgroundColor', /./],
  'text-align': ['textAlign', /^(left|right|center|justify)$/],
  'text-decoration': ['textDecorationLine', /^(underline|line-through)$/],
  'font-style': ['fontStyle', /^italic$/],
};

/** The style in a tag's own `style` attribute: "color: red; font-size: 18px". */
export function ownStyleOf(css = ''): HtmlStyle {
  const style: Record<string, string> = {};
  for (const rule of css.toLowerCase().split(';')) {
    const [property = '', value = ''] = rule.split(':').map((part) => part.trim());
    const [name, values] = entryOf(ownStyles, property) ?? [];
    if (name && values?.test(value)) style[name] = value;
  }
  const [, size, unit] = /font-size:\s*([\d.]+)(px|pt)/i.exec(css) ?? [];
  const fontSize = Number(size) * (unit === 'pt' ? 4 / 3 : 1);
  return fontSize ? { ...style, fontSize, lineHeight: fontSize * 1.4 } : style;
}

const OF_TEXT = new Set([
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
]);

/** A box hands the styles of text on to the texts inside it and keeps the rest. */
export function splitStyle(style: HtmlStyle): { text: HtmlStyle; box: HtmlStyle } {
  const entries = Object.entries(style);
  return {
    text: Object.fromEntries(entries.filter(([key]) => OF_TEXT.has(key))),
    box: Object.fromEntries(entries.filter(([key]) => !OF_TEXT.has(key))),
  };
}
