import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { buildOnce, filesIn } from './buildOnce.mjs';

/**
 * Removes the code that screens share from the start of the app: scripts/bundler/importPart.js
 * fetches it with the first screen that needs it.
 */
function startWithoutSharedCode(page) {
  const script = /<script src="([^"]*__common-[^"]*)" defer><\/script>/;
  const placeholder = '<meta name="shared-code" content="$1">';
  writeFileSync(page, readFileSync(page, 'utf8').replace(script, placeholder));
}

/**
 * Browsers compile most functions only when they are first called, after the shopper's tap. That
 * takes a third of the wait for a new screen. With this comment, they compile a whole file during
 * its download. The first script doesn't get it, as the start needs only half of its functions.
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

/** The folder of the browser version: for the sample back end, or for real shoppers. */
export const browserVersion = ({ sample = true } = {}) =>
  buildOnce({
    kind: 'browser',
    sample,
    systems: ['web'],
    maxBuilds: 20,
    finish(folder) {
      startWithoutSharedCode(join(folder, 'index.html'));
      readAhead(folder);
      cpSync('App/assets/fonts', join(folder, 'fonts'), { recursive: true });
    },
  });
