import { colors, dimensions, fonts } from '@/theme';
import type { HtmlStyles } from './styles';

const regularFont = { fontFamily: fonts.regular };
const tiles = { flexDirection: 'row', flexWrap: 'wrap' } as const;
const half = dimensions.width / 2;

/** Product descriptions, specifications and delivery terms. */
const HTMLPDPTagStyles = {
  iframe: { width: '100%', opacity: 0.99 },
  p: { ...regularFont, lineHeight: 22, marginBottom: 20 },
  ul: { marginBottom: 12 },
  li: regularFont,
  strong: { fontFamily: fonts.bold },
  h2: { fontFamily: fonts.bold, fontSize: 20, color: colors.primary, marginBottom: 15 },
  img: { alignSelf: 'center' },
} satisfies HtmlStyles;

/** The head of a category's page. */
const HTMLExploreCategoryTagStyles = {
  img: {
    width: dimensions.width,
    alignSelf: 'center',
    marginHorizontal: 20,
    borderRadius: 5,
  },
  a: { color: colors.primary, textAlign: 'center', textDecorationLine: 'none' },
  h2: { fontSize: 16, textAlign: 'center' },
  span: { color: 'rgb(244,251,254)' },
  p: { ...regularFont, lineHeight: 25 },
} satisfies HtmlStyles;

const HTMLExploreCategoryClassStyles = {
  'title-section': { textAlign: 'center', marginBottom: 15 },
  explore: { width: dimensions.width },
  row: tiles,
  'explore-by-category-12grid': { ...tiles, width: half },
  bitmap: { width: dimensions.width, marginLeft: 10 },
  title: { width: half, padding: 10, marginBottom: 5, textAlign: 'center' },
} satisfies HtmlStyles;

const HTMLFlashSaleTnCTagStyles = {
  p: { ...regularFont, fontSize: 16, lineHeight: 24 },
} satisfies HtmlStyles;

/** Buttons in content have two classes: one for the colours, one for the size. */
const HTMLButtonStyling = {
  'btn-primary': {
    bgColor: colors.secondary,
    fontColor: '#ffffff',
    border: '1px solid transparent',
    underlayColor: colors.secondary,
  },
  'btn-secondary': {
    bgColor: colors.secondary,
    fontColor: '#ffffff',
    border: '1px solid transparent',
    underlayColor: '#008CCF',
  },
  'btn-ghost-primary': {
    bgColor: '#ffffff',
    fontColor: '#555761',
    border: '1px solid #E0E6ED',
    underlayColor: colors.secondary,
  },
  'btn-ghost-secondary': {
    bgColor: '#ffffff',
    fontColor: '#555761',
    border: '1px solid #E0E6ED',
    underlayColor: '#008CCF',
  },
  'btn-primary-border': {
    bgColor: '#fff',
    fontColor: colors.secondary,
    border: '1px solid #193E6D',
    underlayColor: colors.secondary,
  },
  'btn-secondary-border': {
    bgColor: '#fff',
    fontColor: '#008CCF',
    border: '1px solid #008CCF',
    underlayColor: '#008CCF',
  },
  'btn-xs': { padding: '5px 15px', fontSize: '10px' },
  'btn-s': { padding: '5px 15px', fontSize: '14px' },
  'btn-m': { padding: '10px 20px', fontSize: '16px' },
  'btn-l': { padding: '15px 25px', fontSize: '16px' },
  'btn-xl': { padding: '20px 35px', fontSize: '16px' },
};

/** How the back end's HTML looks, by the place it is shown in. */
export const htmlTagStyles = {
  HTMLPDPTagStyles,
  HTMLExploreCategoryTagStyles,
  HTMLExploreCategoryClassStyles,
  HTMLFlashSaleTnCTagStyles,
  HTMLButtonStyling,
};
