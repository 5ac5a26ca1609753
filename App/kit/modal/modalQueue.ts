import { createContext } from 'react';

/** Modals of one screen take turns: the next one opens when the one before has closed. */
export function createModalQueue() {
  const line: (() => void)[] = [];
  return {
    /**
     * Runs `show` when it is this modal's turn. The function that it returns gives the turn to the
     * next.
     */
    take(show: () => void) {
      line.push(show);
      if (line[0] === show) show();
      return () => {
        const wasFirst = line[0] === show;
        line.splice(line.indexOf(show), 1);
        if (wasFirst) line[0]?.();
      };
    },
    /** Runs `step` once no modal is open. */
    after(step: () => void) {
      const turn = () => {
        line.shift();
        step();
        line[0]?.();
      };
      line.push(turn);
      if (line[0] === turn) turn();
    },
  };
}

/** Only modals beside each other wait; one inside another opens once the outer one is shown. */
export const ModalQueue = createContext(createModalQueue());
