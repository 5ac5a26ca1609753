import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';

/** A value to be set on a thing, such as the quantity of a line in the cart. */
export interface PendingValue {
  /** The part of the thing that is set, where it has several. */
  part: unknown;
  send: (parts: unknown[]) => Promise<ApiResponse>;
  /** Is called with the outcome. */
  tell: (outcome: ApiResponse) => void;
}

/** One change of a thing, or of several things together. */
interface Work {
  things: string[];
  isOver: Promise<void>;
  /** The values still to be set, if the work only sets values: newer values are added here. */
  pending?: PendingValue[];
}

/** The newest work on each thing. A sign-out clears it: no customer waits for another one's. */
const newestWorks = new Map<string, Work>();
customerSession.onEnd(() => newestWorks.clear());

/** The newest work on exactly these things, if it isn't over. */
export function workOn(things: string[]): Work | undefined {
  const [work, ...otherWorks] = new Set(things.map((thing) => newestWorks.get(thing)));
  return !otherWorks.length && work?.things.length === things.length ? work : undefined;
}

/**
 * Each thing has a queue. A work begins when all older works on any of its things are over. It
 * never waits for a newer one, so two works can't block each other.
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
