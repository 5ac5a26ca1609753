import { createContext, useContext, useEffect, useState } from 'react';

/** What the parts of a page leave behind while the page draws nothing. */
export function createPageMemory() {
  const kept = new Map<string, unknown>();
  let isBack = false;
  let holds = 0;
  return {
    /** Keeps the page drawn, until the function that it gives back is called. */
    hold: () => {
      holds += 1;
      return () => {
        holds -= 1;
      };
    },
    isHeld: () => holds > 0,
    /** The parts of the page were here before, and are about to be drawn again. */
    isBack: () => isBack,
    setBack: (now: boolean) => {
      isBack = now;
    },
    keep: (name: string, value: unknown) => {
      kept.set(name, value);
    },
    find: <Value>(name: string, make: () => Value): Value => {
      if (!kept.has(name)) kept.set(name, make());
      return kept.get(name) as Value;
    },
  };
}

export type PageMemory = ReturnType<typeof createPageMemory>;

/** A page that never rests has none. */
export const PageRest = createContext<{ memory: PageMemory | null; isResting: boolean }>({
  memory: null,
  isResting: false,
});

/** Like `useState`, for what a part still has to know when its page has rested. */
export function useKept<Value>(name: string, first: () => Value) {
  const { memory } = useContext(PageRest);
  const state = useState(() => (memory?.isBack() ? memory.find(name, first) : first()));
  const [value] = state;
  useEffect(() => memory?.keep(name, value), [memory, name, value]);
  return state;
}

const never = () => false;

/**
 * For effects that ask or report something when a part is new: tells whether it was here before its
 * page has rested.
 */
export const useIsBack = () => useContext(PageRest).memory?.isBack ?? never;
