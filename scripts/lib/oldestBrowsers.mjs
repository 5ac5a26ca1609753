import { mkdirSync, writeFileSync } from 'node:fs';
import compatData from '@mdn/browser-compat-data/forLegacyNode';

/** The oldest browsers that run the app. `public/index.html` asks for an update of older ones. */
const OLDEST = { safari_ios: 15.4, chrome_android: 97, firefox_android: 104 };

/** The same in the form for compilers: `ios15.4`. */
export const oldestTargets = Object.entries(OLDEST).map(
  ([name, version]) => name.replace(/safari_|_android/, '') + version,
);

const isSupported = (versions, oldest) =>
  [versions]
    .flat()
    .some(
      ({ version_added: since, version_removed: until, flags, prefix, alternative_name: other }) =>
        since &&
        !until &&
        !flags &&
        !prefix &&
        !other &&
        Number.parseFloat(since.replace('≤', '')) <= oldest,
    );

const isSupportedByAll = ({ support }) =>
  Object.entries(OLDEST).every(([browser, oldest]) => isSupported(support[browser] ?? [], oldest));

/** The names of all APIs that one of these browsers lacks, such as `URL.canParse`. */
function missingIn(group, path = '') {
  return Object.entries(group).flatMap(([name, { __compat, ...parts }]) => {
    const fullName = `${path}${name}`;
    if (!__compat) return [];
    return isSupportedByAll(__compat) ? missingIn(parts, `${fullName}.`) : [fullName];
  });
}

/** Runs in the page before its own script. "json_static" is the name of a static method `json`. */
function removeApis(paths) {
  for (const path of paths) {
    const names = path.replace(/^Window\./, '').split('.');
    const name = names.pop();
    const owner = names.reduce((object, part) => object?.[part], globalThis);
    const property = name.replace(/_static$/, '');
    for (const object of property === name ? [owner, owner?.prototype] : [owner])
      if (object) Reflect.deleteProperty(object, property);
  }
}

/** Writes a script that removes the APIs that the oldest browsers lack, and returns its path. */
export function oldestBrowser() {
  const file = 'build/oldestBrowser.js';
  const paths = [compatData.api, compatData.javascript.builtins].flatMap((group) =>
    missingIn(group),
  );
  mkdirSync('build', { recursive: true });
  writeFileSync(file, `(${removeApis})(${JSON.stringify(paths)})`);
  return file;
}
