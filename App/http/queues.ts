import type { ApiResponse } from '@/types/api';
import { customerVisit } from './visit';

/** A value that a thing shall have. */
export interface Wish {
  /** What of it is touched, where it has several parts. */
  part: unknown;
  send: (parts: unknown[]) => Promise<ApiResponse>;
  /** Hears what became of it. */
  tell: (end: ApiResponse) => void;
}

/** What is done to one thing, or to several. */
interface Work {
  things: string[];
  isOver: Promise<void>;
  /** What is still to be set, if all it does is to set values: a newer one joins them. */
  wishes?: Wish[];
}

/** The newest work on each thing. Nobody's change waits for another customer's. */
const newest = new Map<string, Work>();
customerVisit.onEnd(() => newest.clear());

/** What was begun last on exactly these things, as long as it isn't over. */
export function workOn(things: string[]): Work | undefined {
  const [work, ...others] = new Set(things.map((thing) => newest.get(thing)));
  return !others.length && work?.things.length === things.length ? work : undefined;
}

/**
 * Each thing that can be changed has one queue of works. A new one begins once those before it are over, in the
 * queues of all that it touches: it waits only for older ones, so no two ever wait for each other.
 */
export function inQueue<Result>(
  things: string[],
  begin: () => Promise<Result>,
  wishes?: Wish[],
): Promise<Result> {
  const end = Promise.all(things.map((thing) => newest.get(thing)?.isOver)).then(begin);
  const leave = () => {
    for (const thing of things) if (newest.get(thing) === work) newest.delete(thing);
  };
  const work: Work = { things, isOver: end.then(leave, leave), wishes };
  for (const thing of things) newest.set(thing, work);
  return end;
}
