import { relative, resolve } from 'node:path';
import { SyntaxKind } from 'typescript/ast';
import { API, isIndexType } from 'typescript/sync';

/**
 * A word from outside may be "constructor": `table[word]` then finds what every object has. Only
 * `entryOf` looks it up safely, so nothing else may read a table with any text.
 */
const EXEMPT = ['App/basics/entryOf.ts', 'App/types/readers.ts'];

const compiler = new API({ cwd: resolve() });
const { fileNames, options } = compiler.parseConfigFile(resolve('tsconfig.json'));
const program = compiler.createProgram(fileNames, options);
const { checker } = program.getProject();
const anyText = checker.getStringType();
/** The key of a form's own fields, say, is no such word. */
const isAnyText = (type) => !isIndexType(type) && checker.isTypeAssignableTo(anyText, type);

const isWritten = ({ parent, pos }) =>
  parent.kind === SyntaxKind.BinaryExpression &&
  parent.operatorToken.kind === SyntaxKind.EqualsToken &&
  parent.left.pos === pos;

function readsIn(node) {
  const inner = [];
  node.forEachChild((child) => {
    inner.push(...readsIn(child));
  });
  return node.kind === SyntaxKind.ElementAccessExpression && !isWritten(node)
    ? [node, ...inner]
    : inner;
}

const faults = [];
for (const path of fileNames) {
  const file = relative('.', path);
  if (!file.startsWith('App/') || /\.test\.tsx?$/.test(file) || EXEMPT.includes(file)) continue;
  const source = program.getSourceFile(path);
  const reads = readsIn(source);
  const words = checker.getTypeAtLocation(reads.map((read) => read.argumentExpression));
  for (const [index, { pos, end }] of reads.entries()) {
    if (!isAnyText(words[index])) continue;
    const line = source.text.slice(0, end).split('\n').length;
    faults.push(`${file}:${line} ${source.text.slice(pos, end).trim()}: use entryOf`);
  }
}
compiler.close();
if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
