type Listener = (text: string) => void;

const listeners = new Set<Listener>();

/** A short text at the bottom of the screen that goes by itself. */
export const showToast = (text: string) => {
  for (const listener of listeners) listener(text);
};

export function onToast(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
