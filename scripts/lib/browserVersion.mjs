import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { buildOnce, filesIn } from './buildOnce.mjs';

/** The app starts without the code that its screens share; scripts/bundler/importPart.js fetches it for them. */
function startWithoutSharedCode(page) {
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/;
  const note = '<meta name="shared-code" content="$1">';
  writeFileSync(page, readFileSync(page, 'utf8').replace(shared, note));
}

/**
 * Browsers read most functions only when they are first called, which is when a shopper has tapped:
 * a third of the wait for a new screen. Asked like this, they read them while the file comes. The
 * start would have to wait for that: of its own file it needs half.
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
