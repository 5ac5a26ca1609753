import type { ApiResponse, Subject } from '@/types/api';
import { customerVisit } from './visit';

/** The back end may go on working on a change for so long once its connection has broken. */
export const WORK_MS = 15_000;

/** No change holds up another one for longer, unless both are about the same thing and one of them adds to it. */
export const LATE_MS = 8000;

interface Begun {
  end: Promise<ApiResponse<unknown>>;
  /** Resolves once nothing of it can still come. */
  isOver: () => Promise<unknown>;
}

/** What adds, spends or files something. */
export interface SentOnce extends Begun {
  isOpen: boolean;
  /** What tells it from others of the same things. */
  choice?: string;
  /** It was called "not made" but may still come: what the back end held before it. */
  missed?: { before: unknown; at: number; changes: Subject[] };
}

/** What only sets one thing: a newer one takes its place. */
export interface Setting extends Begun {
  /** Resolves when a newer value may be sent: its last try has come back, or is late. */
  isFree: Promise<unknown>;
  /** When the last try of it, or of one before it, has come or can no longer come. */
  until: number;
  giveWay: (newer: Setting) => void;
}

type Change = SentOnce | Setting;

export const isSetting = (change: Change): change is Setting => 'giveWay' in change;

/** The newest change of each thing. */
const newest = new Map<string, Change>();

/** The changes that a new one of these things has to follow. */
export const changesOf = (names: string[]): Change[] => [
  ...new Set(names.flatMap((name) => newest.get(name) ?? [])),
];

/** Keeps a change until it is over: each one knows those before it, with their answers. */
export function keepNewest(names: string[], change: Change) {
  for (const name of names) newest.set(name, change);
  change.isOver().then(() => {
    if (!isSetting(change) && change.missed) return;
    for (const name of names) if (newest.get(name) === change) newest.delete(name);
  });
}

// Nobody's change waits for another customer's.
customerVisit.onEnd(() => newest.clear());
