const importPart = require('expo/internal/async-require-module');

let shared;

/** Fetches the code that screens share, where the page has left it out of the app's start. */
function fetchShared() {
  const address = globalThis.document?.querySelector('meta[name=shared-code]')?.content;
  shared ??=
    address &&
    globalThis.__loadBundleAsync(address).catch((error) => {
      shared = undefined;
      throw error;
    });
  return shared;
}

/** What the bundler puts in the place of each `import()`. */
module.exports = Object.assign((...part) => {
  const ready = fetchShared();
  if (!ready) return importPart(...part);
  importPart.prefetch(...part);
  return ready.then(() => importPart(...part));
}, importPart);
