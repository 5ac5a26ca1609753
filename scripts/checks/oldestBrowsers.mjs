import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { transformSync } from 'esbuild';
import { browserVersion } from '../lib/browserVersion.mjs';
import { filesIn } from '../lib/buildOnce.mjs';
import { oldestTargets } from '../lib/oldestBrowsers.mjs';

/**
 * A browser that can't read one word of a script runs nothing of it, and its page stays white. What the
 * oldest ones can't read, the compiler writes in another way for them. (What they can't do is taken away
 * from the phones of the journeys.)
 */
const written = (code, target) =>
  transformSync(code, {
    target,
    logLevel: 'silent',
    // Only the newest alphabets are missing.
    supported: { 'regexp-unicode-property-escapes': true },
  }).code;

/** Patterns that are put together while the app runs are texts for the compiler. */
const LOOKBEHIND = /\(\?<[=!]/;

function faultIn(code) {
  const [newest, oldest] = ['esnext', oldestTargets].map((target) => written(code, target));
  const at =
    newest === oldest
      ? newest.search(LOOKBEHIND)
      : [...newest].findIndex((sign, index) => sign !== oldest[index]);
  return at < 0 ? null : newest.slice(Math.max(0, at - 60), at + 60);
}

const folder = await browserVersion();
const faults = filesIn(folder)
  .filter((file) => file.endsWith('.js'))
  .map((file) => [relative(folder, file), faultIn(readFileSync(file, 'utf8'))])
  .filter(([, fault]) => fault);
for (const [file, fault] of faults)
  console.log(`${file} can't be read by ${oldestTargets}:\n${fault}`);
process.exitCode = faults.length ? 1 : 0;
