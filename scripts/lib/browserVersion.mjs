import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { buildOnce, filesIn } from './buildOnce.mjs';

/**
 * Takes the code that screens share out of the app's start: scripts/bundler/importPart.js fetches
 * it with the first of these screens.
 */
function startWithoutSharedCode(page) {
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/;
  const note = '<meta name="shared-code" content="$1">';
  writeFileSync(page, readFileSync(page, 'utf8').replace(shared, note));
}

/**
 * Browsers compile most functions only when they are first called, after the shopper's tap: a third
 * of the wait for a new screen. This comment in a file has them compile all of it during the
 * download. The start's own file goes without, as it needs only half of its functions.
 */
function readAhead(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const isOfStart = (file) => page.includes(`<script src="/${relative(folder, file)}"`);
  const later = filesIn(join(folder, '_expo')).filter(
    (file) => file.endsWith('.js') && !isOfStart(file),
  );
  for (const file of later)
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
}

/** The folder of the browser version, with the sample back end unless it is for real shoppers. */
export const browserVersion = ({ sample = true } = {}) =>
  buildOnce({
    kind: 'browser',
    sample,
    systems: ['web'],
    kept: 20,
    finish(folder) {
      startWithoutSharedCode(join(folder, 'index.html'));
      readAhead(folder);
      cpSync('App/assets/fonts', join(folder, 'fonts'), { recursive: true });
    },
  });
