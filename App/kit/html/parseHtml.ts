import { Parser } from 'htmlparser2';

export interface HtmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

export type HtmlNode = HtmlElement | string;

const UNSEEN = ['script', 'style', 'head', 'template', 'noscript', 'object', 'embed'];

/** A phone can't draw views that lie in each other without end. */
const DEEPEST = 40;
const LEAVES = ['br', 'hr', 'img'];

/** What of the HTML can be shown, as a tree; scripts and style sheets stay out of it. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(tag, attributes) {
      const element = { tag, attributes, children: [] };
      const parent = open.at(-1) ?? root;
      const isSeen = !UNSEEN.includes(tag);
      // Only its content stays.
      if (isSeen && open.length > DEEPEST && !LEAVES.includes(tag)) return open.push(parent);
      if (isSeen) parent.children.push(element);
      open.push(element);
    },
    ontext: (text) => open.at(-1)?.children.push(text),
    onclosetag: () => open.pop(),
  });
  parser.end(html);
  return root.children;
}
