import { createContext, useContext, useEffect, useState } from 'react';

/** What the parts of a page leave behind while the page draws nothing. */
export function createPageMemory() {
  const kept = new Map<string, unknown>();
  let isBack = false;
  let holds = 0;
  const find = <Value>(name: string, make: () => Value): Value => {
    if (!kept.has(name)) kept.set(name, make());
    return kept.get(name) as Value;
  };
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
    find,
    /** The same for a part that begins: it knows only what it has known before the page has rested. */
    recall: <Value>(name: string, make: () => Value): Value => (isBack ? find(name, make) : make()),
  };
}

export type PageMemory = ReturnType<typeof createPageMemory>;

interface Rest {
  /** A page that never rests has none. */
  memory: PageMemory | null;
  isResting: boolean;
}

export const PageRest = createContext<Rest>({ memory: null, isResting: false });

/** The `PageRest` of each row of a long list: rows are drawn only around what is in sight. */
export function createRowRests(page: PageMemory | null) {
  const rests = new Map<string, Rest>();
  return (row: string): Rest => {
    const known = rests.get(row);
    if (known) return known;
    const memory = createPageMemory();
    const hold = page?.hold ?? memory.hold;
    const rest = { memory: { ...memory, recall: memory.find, hold }, isResting: false };
    rests.set(row, rest);
    return rest;
  };
}

/**
 * Like `useState`, for what a part still has to know when its page has rested, or a row when it comes
 * back into sight.
 */
export function useKept<Value>(name: string, first: () => Value) {
  const { memory } = useContext(PageRest);
  const state = useState(() => (memory ? memory.recall(name, first) : first()));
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
