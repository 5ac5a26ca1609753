import type { TextStyle } from 'react-native';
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
