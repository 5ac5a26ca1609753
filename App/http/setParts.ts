import type { ApiResponse } from '@/types/api';
import { lookFirst } from './lookFirst';
import { succeeded } from './outcome';
import { workOn } from './rows';
import { setValues } from './setValues';
import { customerVisit } from './visit';

interface Change<Held, Part, Answer> {
  /** The record that the part belongs to. */
  name: string;
  /** What the shopper has touched, and nothing else. */
  part: Part;
  read: () => Promise<ApiResponse<Held>>;
  /** Sends the whole record: the part over what the back end holds. */
  send: (held: Held, part: Part) => Promise<ApiResponse<Answer>>;
}

interface Touched {
  part: object;
  isRefused?: boolean;
}

/** What was touched last of each record, the newest last. */
const touched = new Map<string, Touched[]>();
customerVisit.onEnd(() => touched.clear());

/**
 * Sets a part of a record that the back end takes only as a whole. It takes along what was touched just
 * before: an older request that comes late would else undo that.
 */
export async function setParts<Held, Part extends object, Answer>({
  name,
  part,
  read,
  send,
}: Change<Held, Part, Answer>): Promise<ApiResponse<Answer>> {
  const own: Touched = { part };
  const all = [...((workOn(name) && touched.get(name)) ?? []), own];
  touched.set(name, all);
  const together = (): Part =>
    Object.assign({}, ...all.map((each) => (each.isRefused ? null : each.part)));
  const end = await setValues([name], () =>
    lookFirst({ read, send: (held) => send(held, together()) }),
  );
  own.isRefused = !succeeded(end);
  return end;
}
