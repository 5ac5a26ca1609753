/** What a browser has and plain Node lacks: its key-value storage and its events. */
globalThis.__DEV__ = false;
function storage() {
  const entries = new Map();
  return {
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, value) => void entries.set(key, String(value)),
    removeItem: (key) => void entries.delete(key),
    clear: () => entries.clear(),
    key: (index) => [...entries.keys()][index] ?? null,
    get length() {
      return entries.size;
    },
  };
}

globalThis.localStorage = storage();

const events = new EventTarget();
for (const name of ['addEventListener', 'removeEventListener', 'dispatchEvent'])
  globalThis[name] = events[name].bind(events);

// There is one tab. Node's own channel would keep a test run open.
globalThis.BroadcastChannel = class extends EventTarget {
  postMessage() {}
};
