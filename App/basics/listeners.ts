/** A list of listeners; `add` returns the function that removes the added one. */
export function createListeners<Value = void>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    add(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    notify(value: Value) {
      for (const listener of listeners) listener(value);
    },
  };
}
