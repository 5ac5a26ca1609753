const importPart = require('expo/internal/async-require-module');

/**
 * How often something else came in the place of code: some services answer with a page where a file is
 * missing. Browsers take that for the file from then on, so the next try asks for another address.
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
