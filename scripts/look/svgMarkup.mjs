import { colorOf } from './colors.mjs';

const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];

/** React Native's SVG library passes each colour inside a brush. */
const brush = (value) => (value ? colorOf(value.payload ?? value) : 'none');
const LOOKS = {
  fill: ['fill', brush],
  stroke: ['stroke', brush],
  strokeWidth: ['stroke-width', String],
  strokeLinecap: ['stroke-linecap', (index) => CAPS[index]],
  strokeLinejoin: ['stroke-linejoin', (index) => JOINS[index]],
};
const SHAPES = {
  Path: ['d'],
  Rect: ['x', 'y', 'width', 'height', 'rx'],
  Circle: ['cx', 'cy', 'r'],
};

const attribute = (name, value) =>
  value === undefined || value === null ? '' : ` ${name}="${String(value).replaceAll('"', "'")}"`;

function partMarkup({ name, props, children }) {
  const shape = name.replace('RNSVG', '');
  const looks = (props.propList ?? []).flatMap((look) => {
    const [svgName, toValue] = LOOKS[look] ?? [];
    return svgName ? attribute(svgName, toValue(props[look])) : [];
  });
  const geometry = (SHAPES[shape] ?? []).map((key) => attribute(key, props[key]));
  const tag = shape in SHAPES ? shape.toLowerCase() : 'g';
  const attributes = [...looks, ...geometry, attribute('opacity', props.opacity)].join('');
  return `<${tag}${attributes}>${children.map(partMarkup).join('')}</${tag}>`;
}

/** Turns the views of React Native's SVG library back into an SVG. */
export const svgMarkup = ({ props, children }) =>
  `<svg width="100%" height="100%" viewBox="${props.minX} ${props.minY} ${props.vbWidth} ${props.vbHeight}">${children.map(partMarkup).join('')}</svg>`;
