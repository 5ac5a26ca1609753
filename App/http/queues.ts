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
interface Job {
  things: string[];
  isOver: Promise<void>;
  /** The values still to be set, if the job only sets values: newer values are added here. */
  pending?: PendingValue[];
}

/** The newest job on each thing. A sign-out clears it: no customer waits for another one's. */
const newestJobs = new Map<string, Job>();
customerSession.onEnd(() => newestJobs.clear());

/** The newest job on exactly these things, if it isn't over. */
export function jobOn(things: string[]): Job | undefined {
  const [job, ...otherJobs] = new Set(things.map((thing) => newestJobs.get(thing)));
  return !otherJobs.length && job?.things.length === things.length ? job : undefined;
}

/**
 * Each thing has a queue. A job begins when all older jobs on any of its things are over. It
 * never waits for a newer one, so two jobs can't block each other.
 */
export function inQueue<Result>(
  things: string[],
  begin: () => Promise<Result>,
  pending?: PendingValue[],
): Promise<Result> {
  const end = Promise.all(things.map((thing) => newestJobs.get(thing)?.isOver)).then(begin);
  const leave = () => {
    for (const thing of things) if (newestJobs.get(thing) === job) newestJobs.delete(thing);
  };
  const job: Job = { things, isOver: end.then(leave, leave), pending };
  for (const thing of things) newestJobs.set(thing, job);
  return end;
}
