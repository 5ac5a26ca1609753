const importPart = require('expo/internal/async-require-module');

/**
 * How many downloads weren't code. When a file is missing, some web servers answer with a page,
 * which the browser caches as that file: so the next try has to request another address.
 */
let wrongAnswers = 0;
const addressOf = (file) => (file && wrongAnswers ? `${file}?${wrongAnswers}` : file);

let shared;

/** Fetches the code that screens share, unless the start of the app already includes it. */
function fetchShared() {
  const address = globalThis.document?.querySelector('meta[name=shared-code]')?.content;
  shared ??=
    address &&
    globalThis.__loadBundleAsync(addressOf(address)).catch((error) => {
      shared = undefined;
      throw error;
    });
  return shared;
}

/** Metro replaces each `import()` by a call of this function. */
module.exports = Object.assign((id, files, name) => {
  const ready = fetchShared();
  if (!ready) return importPart(id, files, name);
  const part = [id, { ...files, [id]: addressOf(files?.[id]) }, name];
  importPart.prefetch(...part);
  return ready
    .then(() => importPart(...part))
    .catch((error) => {
      if (error.name !== 'AsyncRequireError') {
        wrongAnswers += 1;
        shared = undefined;
      }
      throw error;
    });
}, importPart);
