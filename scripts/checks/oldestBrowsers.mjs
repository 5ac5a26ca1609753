import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { transformSync } from 'esbuild';
import { browserVersion } from '../lib/browserVersion.mjs';
import { filesIn } from '../lib/buildOnce.mjs';
import { oldestTargets } from '../lib/oldestBrowsers.mjs';

/**
 * A browser that doesn't know one piece of a script's syntax runs none of it, and the page stays
 * white. Code that esbuild would rewrite for the oldest browsers is code that they can't read.
 * (Functions that they lack are missing in the journeys' browser, too.)
 */
const compile = (code, target) =>
  transformSync(code, {
    target,
    logLevel: 'silent',
    // The oldest browsers support these, except for the newest alphabets.
    supported: { 'regexp-unicode-property-escapes': true },
  }).code;

/** esbuild can't see into patterns that are built from texts at run time. */
const LOOKBEHIND = /\(\?<[=!]/;

function faultIn(code) {
  const [newest, oldest] = ['esnext', oldestTargets].map((target) => compile(code, target));
  const position =
    newest === oldest
      ? newest.search(LOOKBEHIND)
      : [...newest].findIndex((sign, index) => sign !== oldest[index]);
  return position < 0 ? null : newest.slice(Math.max(0, position - 60), position + 60);
}

const folder = await browserVersion();
const faults = filesIn(folder)
  .filter((file) => file.endsWith('.js'))
  .map((file) => [relative(folder, file), faultIn(readFileSync(file, 'utf8'))])
  .filter(([, fault]) => fault);
for (const [file, fault] of faults)
  console.log(`${file} can't be read by ${oldestTargets}:\n${fault}`);
process.exitCode = faults.length ? 1 : 0;
