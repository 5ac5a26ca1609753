import { entryOf } from '@/basics/entryOf';
import { exchange } from '@/basics/exchange';
import { createListeners } from '@/basics/listeners';

type Values = Record<string, unknown>;

/** Settings that a service provides for the running app. They can be read synchronously. */
export function createRemoteValues(address: string, key: string) {
  const listeners = createListeners<Values>();
  let values: Values = {};

  const remoteValues = {
    get: (name: string): unknown => entryOf(values, name),
    /** Adds new values, which replace old ones of the same name. */
    receive(newValues: Values) {
      values = { ...values, ...newValues };
      listeners.notify(values);
    },
    onChange: listeners.add,
    /**
     * Loads the values, if the build names a service. When it doesn't answer, the old values stay.
     * Returns false when a retry may help.
     */
    async load(): Promise<boolean> {
      if (!address) return true;
      const headers = { authorization: `Bearer ${key}` };
      const { ok, problem, data } = await exchange({ method: 'GET', address, headers });
      if (ok && data && typeof data === 'object') remoteValues.receive({ ...data });
      return ok || problem === 'CLIENT_ERROR';
    },
  };
  return remoteValues;
}
