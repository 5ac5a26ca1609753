import { createContext } from 'react';

/** Modals that stand beside each other take turns: the next one shows when the one before has gone. */
export function createModalQueue() {
  const line: (() => void)[] = [];
  return {
    /** Runs `show` when nobody is in front; the function returned leaves the line. */
    take(show: () => void) {
      line.push(show);
      if (line[0] === show) show();
      return () => {
        const wasFirst = line[0] === show;
        line.splice(line.indexOf(show), 1);
        if (wasFirst) line[0]?.();
      };
    },
  };
}

/** A modal inside another one's content lies over it at once; only neighbours wait for each other. */
export const ModalQueue = createContext(createModalQueue());
