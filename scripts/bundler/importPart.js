const importPart = require('expo/internal/async-require-module');

/**
 * How often an answer wasn't code: where a file is missing, some web servers answer with a page.
 * The browser caches that as the file, so the next try requests another address.
 */
let mixUps = 0;
const latest = (file) => (file && mixUps ? `${file}?${mixUps}` : file);

let shared;

/** Fetches the code that screens share, where the page has left it out of the app's start. */
function fetchShared() {
  const address = globalThis.document?.querySelector('meta[name=shared-code]')?.content;
  shared ??=
    address &&
    globalThis.__loadBundleAsync(latest(address)).catch((error) => {
      shared = undefined;
      throw error;
    });
  return shared;
}

/** What the bundler puts in the place of each `import()`. */
module.exports = Object.assign((id, files, name) => {
  const ready = fetchShared();
  if (!ready) return importPart(id, files, name);
  const part = [id, { ...files, [id]: latest(files?.[id]) }, name];
  importPart.prefetch(...part);
  return ready
    .then(() => importPart(...part))
    .catch((error) => {
      if (error.name !== 'AsyncRequireError') {
        mixUps += 1;
        shared = undefined;
      }
      throw error;
    });
}, importPart);
