import { type HtmlNode, parseHtml } from './parseHtml';

test('deeply nested HTML keeps its words and pictures, but not its depth', () => {
  const html = `${'<div><b>'.repeat(1500)}Sofa<br><img src="a">${'</b></div>'.repeat(1500)}<p>Meja</p>`;
  const depthOf = (nodes: HtmlNode[]): number =>
    Math.max(
      0,
      ...nodes.map((node) => (typeof node === 'string' ? 0 : 1 + depthOf(node.children))),
    );
  const nodes = parseHtml(html);
  expect(depthOf(nodes)).toBeLessThan(50);
  expect(JSON.stringify(nodes)).toMatch(/"Sofa".*"br".*"img"/);
  expect(nodes.at(-1)).toMatchObject({ tag: 'p', children: ['Meja'] });
});
