import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

export type HtmlNode = HtmlElement | string;

const UNSEEN = ['script', 'style', 'head', 'template', 'noscript', 'object', 'embed'];

/** Phones can't render views that are nested too deeply. */
const DEEPEST = 40;
const LEAVES = ['br', 'hr', 'img'];

/** The visible part of the HTML as a tree, without scripts and style sheets. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const openElements = [root];
  const parser = new Parser({
    onopentag(tag, attributes) {
      const element = { tag, attributes, children: [] };
      const parent = openElements.at(-1) ?? root;
      const isSeen = !UNSEEN.includes(tag);
      // Too deep: the tag is dropped, its content stays.
      if (isSeen && openElements.length > DEEPEST && !LEAVES.includes(tag))
        return openElements.push(parent);
      if (isSeen) parent.children.push(element);
      openElements.push(element);
    },
    ontext: (text) => openElements.at(-1)?.children.push(text),
    onclosetag: () => openElements.pop(),
  });
  parser.end(html);
  return root.children;
}
