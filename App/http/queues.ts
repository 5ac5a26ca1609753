import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';

/** A value to be set on a thing, such as the quantity of a line in the cart. */
export interface PendingValue {
  /** The part of the thing that is set, where it has several. */
  part: unknown;
  send: (parts: unknown[]) => Promise<ApiResponse>;
  /** Gets the outcome. */
  tell: (end: ApiResponse) => void;
}

/** What is done to one thing, or to several. */
interface Work {
  things: string[];
  isOver: Promise<void>;
  /** The values still to be set, where the work only sets values: newer ones join them. */
  pending?: PendingValue[];
}

/** The newest work on each thing. Nobody's change waits for another customer's. */
const newestWorks = new Map<string, Work>();
customerSession.onEnd(() => newestWorks.clear());

/** What was begun last on exactly these things, as long as it isn't over. */
export function workOn(things: string[]): Work | undefined {
  const [work, ...otherWorks] = new Set(things.map((thing) => newestWorks.get(thing)));
  return !otherWorks.length && work?.things.length === things.length ? work : undefined;
}

/**
 * Each thing has a queue of works. A new work begins once the older ones in the queues of all its
 * things are over. It waits for no newer one, so no two ever wait for each other.
 */
export function inQueue<Result>(
  things: string[],
  begin: () => Promise<Result>,
  pending?: PendingValue[],
): Promise<Result> {
  const end = Promise.all(things.map((thing) => newestWorks.get(thing)?.isOver)).then(begin);
  const leave = () => {
    for (const thing of things) if (newestWorks.get(thing) === work) newestWorks.delete(thing);
  };
  const work: Work = { things, isOver: end.then(leave, leave), pending };
  for (const thing of things) newestWorks.set(thing, work);
  return end;
}
