import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';

const capital = (name) => name.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase());

const KEYWORDS = {
  flexDirection: FlexDirection,
  justifyContent: Justify,
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  position: PositionType,
  flexWrap: { ...Wrap, Nowrap: Wrap.NoWrap },
  overflow: Overflow,
  display: Display,
  boxSizing: BoxSizing,
};
const LENGTHS = 'flexBasis width height minWidth minHeight maxWidth maxHeight'.split(' ');
const GAPS = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };
const EDGES = {
  ...Edge,
  '': Edge.All,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
  Inline: Edge.Horizontal,
  Block: Edge.Vertical,
};

/** The functions that set each style of a Yoga node. */
const setters = {
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  aspectRatio(node, value) {
    const [width, height = 1] = String(value).split('/').map(Number);
    if (width > 0) node.setAspectRatio(width / height);
  },
};
for (const [name, words] of Object.entries(KEYWORDS)) {
  const setter = name === 'position' ? 'setPositionType' : `set${capital(name)}`;
  setters[name] = (node, value) => node[setter](readable(words[capital(String(value))]));
}
for (const name of LENGTHS)
  setters[name] = (node, value) => node[`set${capital(name)}`](length(value));
for (const [name, gutter] of Object.entries(GAPS))
  setters[name] = (node, value) => node.setGap(gutter, length(value));
for (const [name, edge] of Object.entries(EDGES)) {
  setters[`margin${name}`] = (node, value) => node.setMargin(edge, length(value));
  setters[`padding${name}`] = (node, value) => node.setPadding(edge, length(value));
  setters[`border${name}Width`] = (node, value) => node.setBorder(edge, value);
  const position = /^(Left|Top|Right|Bottom|Start|End)$/.test(name)
    ? name.toLowerCase()
    : `inset${name}`;
  setters[position] = (node, value) => node.setPosition(edge, length(value));
}

class Unreadable extends Error {}

function readable(value) {
  if (value === undefined) throw new Unreadable();
  return value;
}

function length(value) {
  if (typeof value === 'number' || value === 'auto') return value;
  const [, amount, percent] = /^(-?[\d.]+)(%?)$/.exec(value) ?? [];
  return percent ? value : Number(readable(amount));
}

/** The styles that influence a view's position and size. */
export const layoutStyles = (props) =>
  Object.entries(props).filter(
    ([name, value]) => name in setters && value !== null && value !== undefined,
  );

/** Gives a Yoga node its styles. Calls `refuse` with each one that phones can't read. */
export function applyStyles(node, styles, refuse) {
  for (const [name, value] of styles)
    try {
      setters[name](node, value);
    } catch (error) {
      if (!(error instanceof Unreadable)) throw error;
      refuse(`${name}: ${JSON.stringify(value)}`);
    }
}
