import type { ApiResponse } from '@/types/api';
import { lookFirst } from './lookFirst';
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

/** The parts that aren't known to be saved yet. A newer one takes their place, and them along. */
const open = new Map<string, object>();
customerVisit.onEnd(() => open.clear());

/** Sets a part of a record that the back end takes only as a whole. */
export async function setParts<Held, Part extends object, Answer>({
  name,
  part,
  read,
  send,
}: Change<Held, Part, Answer>): Promise<ApiResponse<Answer>> {
  const all = { ...open.get(name), ...part };
  open.set(name, all);
  const end = await setValues([name], () => lookFirst({ read, send: (held) => send(held, all) }));
  if (open.get(name) === all) open.delete(name);
  return end;
}
