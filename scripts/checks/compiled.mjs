import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

/** The compiler that builds the app comes with its preset. */
const { resolve } = createRequire(import.meta.url);
const preset = createRequire(resolve('babel-preset-expo'));
const { transformSync } = preset('@babel/core');
const compiler = preset('babel-plugin-react-compiler');

/*
 * A component or hook that the React Compiler can't take stays as it is, and nobody is told: it then
 * draws all that it holds again each time.
 */

const nameOf = ({ node, parent }) => node.id?.name ?? parent.id?.name ?? '';

/** Finds the outermost functions, and which of them hold elements. */
const lookFor = (functions) => ({
  visitor: {
    Function(path) {
      const { start, end } = path.node;
      if (!path.getFunctionParent()) functions.push({ name: nameOf(path), start, end });
    },
    'JSXElement|JSXFragment'({ node }) {
      const around = functions.findLast(({ start }) => start < node.start);
      if (around && node.end < around.end) around.draws = true;
    },
  },
});

function faultsIn(file) {
  const functions = [];
  const events = [];
  const logger = { logEvent: (_, event) => events.push(event) };
  transformSync(readFileSync(file, 'utf8'), {
    filename: file,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [lookFor(functions), [compiler, { target: '19', noEmit: true, logger }]],
  });
  return functions.flatMap(({ name, start, end, draws }) => {
    const own = events.filter(({ fnLoc }) => start <= fnLoc?.start.index && fnLoc.end.index <= end);
    const failed = own.find(({ kind }) => kind !== 'CompileSuccess');
    if (failed) {
      const { detail, reason, fnLoc } = failed;
      const { line } = detail?.primaryLocation()?.start ?? fnLoc.start;
      return `${file}:${line} ${name}: ${detail?.reason ?? reason}`;
    }
    return draws && /^[A-Z]/.test(name) && !own.length
      ? `${file} ${name}: a component is known by an element that it returns itself, such as <>…</>`
      : [];
  });
}

const faults = readdirSync('App', { recursive: true })
  .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
  .flatMap((name) => faultsIn(join('App', name)));
if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
