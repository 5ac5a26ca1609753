import { mkdirSync, writeFileSync } from 'node:fs';
import known from '@mdn/browser-compat-data/forLegacyNode';

/** What the app still runs in; `public/index.html` asks whoever has an older one for an update. */
const OLDEST = { safari_ios: 15.4, chrome_android: 97, firefox_android: 104 };

/** The same, as compilers name them: `ios15.4`. */
export const oldestTargets = Object.entries(OLDEST).map(
  ([name, version]) => name.replace(/safari_|_android/, '') + version,
);

const isThere = (versions, oldest) =>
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

const isEverywhere = ({ support }) =>
  Object.entries(OLDEST).every(([browser, oldest]) => isThere(support[browser] ?? [], oldest));

/** Paths such as `URL.canParse` to all that one of these browsers doesn't have. */
function missingIn(group, path = '') {
  return Object.entries(group).flatMap(([name, { __compat, ...parts }]) => {
    const own = `${path}${name}`;
    if (!__compat) return [];
    return isEverywhere(__compat) ? missingIn(parts, `${own}.`) : [own];
  });
}

/** Runs in the page before its own script. "json_static" stands for `json` of the class itself. */
function takeAway(paths) {
  for (const path of paths) {
    const names = path.replace(/^Window\./, '').split('.');
    const name = names.pop();
    const owner = names.reduce((place, part) => place?.[part], globalThis);
    const own = name.replace(/_static$/, '');
    for (const place of own === name ? [owner, owner?.prototype] : [owner])
      if (place) Reflect.deleteProperty(place, own);
  }
}

/** The file of a script that takes from a browser all that any of the oldest ones lacks. */
export function oldestBrowser() {
  const file = 'build/oldestBrowser.js';
  const paths = [known.api, known.javascript.builtins].flatMap((group) => missingIn(group));
  mkdirSync('build', { recursive: true });
  writeFileSync(file, `(${takeAway})(${JSON.stringify(paths)})`);
  return file;
}
