import { Fragment, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { entryOf } from '@/basics/entryOf';
import { withWholeAmounts } from '@/basics/format';
import { openExternal } from '@/platform/openExternal';
import { colors, dimensions, fonts, scaling, textScale } from '@/theme';
import HtmlPicture from './HtmlPicture';
import type { HtmlElement, HtmlNode } from './parseHtml';
import { type HtmlStyle, type HtmlStyles, ownStyleOf, plainStyles, splitStyle } from './styles';

export interface Look {
  /** Styles by tag and by class; a class wins over its tag. */
  tagsStyles?: HtmlStyles;
  classesStyles?: HtmlStyles;
  /** The colours, sizes and alignment in the HTML's own `style` attributes win over both. */
  hasOwnStyles?: boolean;
  /** Draws a tag in the screen's own way, such as a video for an `iframe`. */
  renderers?: Record<string, (element: HtmlElement) => ReactNode>;
  /** How wide a picture may be. */
  imagesMaxWidth?: number;
  /** How many lines of each paragraph show. */
  lines?: number;
}

const BLOCKS = new Set(
  'address article aside blockquote center dd div dl dt figcaption figure footer h1 h2 h3 h4 h5 h6 header hr iframe img li main nav ol p pre section table tbody td tfoot th thead tr ul video'.split(
    ' ',
  ),
);

const isBlock = (node: HtmlNode): boolean =>
  typeof node !== 'string' && (BLOCKS.has(node.tag) || node.children.some(isBlock));

const saysSomething = (node: HtmlNode): boolean =>
  typeof node === 'string' ? !!node.trim() : node.tag === 'br' || node.children.some(saysSomething);

const STRUCK = new Set(['s', 'del']);

const isStruck = (node: HtmlNode): boolean =>
  typeof node !== 'string' && (STRUCK.has(node.tag) || node.children.some(isStruck));

/** Screen readers don't read the line through a former price, so a word says it. */
const spokenTextOf = (node: HtmlNode): string => {
  if (typeof node === 'string') return node;
  const words = node.children.map(spokenTextOf).join('');
  return STRUCK.has(node.tag) ? `(dicoret: ${words})` : words || ' ';
};

const styleOf = ({ tag, attributes }: HtmlElement, look: Look): HtmlStyle =>
  Object.assign(
    {},
    entryOf(plainStyles, tag),
    entryOf(look.tagsStyles, tag),
    ...(attributes.class ?? '').split(/\s+/).map((name) => entryOf(look.classesStyles, name)),
    look.hasOwnStyles && ownStyleOf(attributes.style),
  );

const linkHandlerOf = ({ tag, attributes: { href } }: HtmlElement) =>
  tag === 'a' && href ? () => openExternal(href) : undefined;

/** Draws texts and the tags inside them. A line never begins with a blank. */
function drawWords(nodes: HtmlNode[], look: Look, beginsLine = true): ReactNode[] {
  const drawnWords: ReactNode[] = [];
  let isStart = beginsLine;
  for (const node of nodes) {
    if (typeof node === 'string') {
      const text = withWholeAmounts(node.replace(/\s+/g, ' '));
      drawnWords.push(isStart ? text.trimStart() : text);
    } else if (node.tag === 'br') drawnWords.push('\n');
    else {
      const onPress = linkHandlerOf(node);
      drawnWords.push(
        <Text
          key={drawnWords.length}
          style={styleOf(node, look)}
          role={onPress && 'link'}
          onPress={onPress}
        >
          {drawWords(node.children, look, isStart)}
        </Text>,
      );
    }
    isStart = typeof node !== 'string' && node.tag === 'br';
  }
  return drawnWords;
}

function drawBlock(
  element: HtmlElement,
  textStyle: HtmlStyle,
  look: Look,
  { itemNumber, isInHeading }: { itemNumber: number; isInHeading: boolean },
): ReactNode {
  const render = entryOf(look.renderers, element.tag);
  if (render) return render(element);
  const { tag, attributes, children } = element;
  const style = splitStyle(styleOf(element, look));
  if (tag === 'iframe' || tag === 'video') return null;
  if (tag === 'img')
    return (
      <HtmlPicture
        path={attributes.src}
        label={attributes.alt}
        maxWidth={Math.min(
          Number(attributes.width) || dimensions.width,
          look.imagesMaxWidth ?? dimensions.width,
        )}
        style={{ ...(textStyle.textAlign === 'center' && styles.centred), ...style.box }}
      />
    );

  const content = drawBlocks(children, { ...textStyle, ...style.text }, look, {
    isNumbered: tag === 'ol',
    isHeading: isInHeading || /^h\d$/.test(tag),
  });
  const onPress = linkHandlerOf(element);
  if (onPress)
    return (
      <Pressable role="link" onPress={onPress} style={style.box}>
        {content}
      </Pressable>
    );
  if (tag === 'li')
    return (
      <View style={[styles.item, style.box]}>
        <Text
          {...scaling}
          aria-hidden={!itemNumber}
          style={[styles.text, textStyle, style.text, styles.marker]}
        >
          {itemNumber ? `${itemNumber}.` : '•'}
        </Text>
        <View style={styles.rest}>{content}</View>
      </View>
    );
  return (
    <View
      style={[tag === 'tr' && styles.row, (tag === 'td' || tag === 'th') && styles.cell, style.box]}
    >
      {content}
    </View>
  );
}

/** Draws blocks, one below the other. A text between two blocks becomes a block of its own. */
export function drawBlocks(
  nodes: HtmlNode[],
  textStyle: HtmlStyle,
  look: Look,
  { isNumbered = false, isHeading = false } = {},
): ReactNode {
  const drawnBlocks: ReactNode[] = [];
  let line: HtmlNode[] = [];
  const endLine = () => {
    if (line.some(saysSomething))
      drawnBlocks.push(
        <Text
          key={drawnBlocks.length}
          {...scaling}
          role={isHeading ? 'heading' : undefined}
          aria-label={line.some(isStruck) ? line.map(spokenTextOf).join('').trim() : undefined}
          numberOfLines={look.lines}
          style={[styles.text, textStyle]}
        >
          {drawWords(line, look)}
        </Text>,
      );
    line = [];
  };
  for (const node of nodes) {
    if (typeof node === 'string' || !isBlock(node)) line.push(node);
    else {
      endLine();
      const itemNumber = isNumbered ? drawnBlocks.length + 1 : 0;
      const block = drawBlock(node, textStyle, look, { itemNumber, isInHeading: isHeading });
      drawnBlocks.push(<Fragment key={drawnBlocks.length}>{block}</Fragment>);
    }
  }
  endLine();
  return drawnBlocks;
}

const styles = StyleSheet.create({
  text: { color: colors.primary, fontFamily: fonts.regular, fontSize: 14, lineHeight: 21 },
  centred: { alignSelf: 'center' },
  item: { flexDirection: 'row', gap: 6, paddingLeft: 8, marginBottom: 4 },
  marker: { minWidth: 14 * textScale, textDecorationLine: 'none' },
  rest: { flex: 1 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.lightGrey },
  cell: { flex: 1, paddingVertical: 8, paddingRight: 8 },
});
