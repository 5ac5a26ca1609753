import { css, points } from '../../lib/css.mjs';

/** Styles that have the same values in browsers. */
const KEYWORDS = [
  ...['alignContent', 'alignItems', 'alignSelf', 'aspectRatio', 'boxSizing', 'display'],
  ...['flexDirection', 'flexGrow', 'flexShrink', 'flexWrap', 'justifyContent', 'position'],
];
const LENGTHS = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'],
  ...['left', 'top', 'right', 'bottom', 'gap', 'rowGap', 'columnGap'],
];
/** The sides that each suffix of a style sets; later ones win: `paddingLeft` over `padding`. */
const SIDES = {
  '': ['left', 'top', 'right', 'bottom'],
  Horizontal: ['left', 'right'],
  Vertical: ['top', 'bottom'],
  Left: ['left'],
  Top: ['top'],
  Right: ['right'],
  Bottom: ['bottom'],
  Start: ['left'],
  End: ['right'],
};

const dashed = (name) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** The styles that decide a view's place and size, as React Native for Web writes them. */
export function browserStyles(props) {
  const styles = {};
  if (props.flex > 0) styles.flex = `${props.flex} 1 0%`;
  for (const name of KEYWORDS) styles[dashed(name)] = props[name];
  for (const name of LENGTHS) styles[dashed(name)] = points(props[name]);
  styles.left ??= points(props.start);
  styles.right ??= points(props.end);
  for (const [suffix, sides] of Object.entries(SIDES))
    for (const side of sides) {
      styles[`margin-${side}`] = points(props[`margin${suffix}`]) ?? styles[`margin-${side}`];
      styles[`padding-${side}`] = points(props[`padding${suffix}`]) ?? styles[`padding-${side}`];
      styles[`border-${side}-width`] =
        points(props[`border${suffix}Width`]) ?? styles[`border-${side}-width`];
    }
  if (['hidden', 'scroll'].includes(props.overflow)) styles.overflow = 'hidden';
  return css(styles);
}
