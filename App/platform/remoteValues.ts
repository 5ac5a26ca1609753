import { exchange } from '@/library/http/exchange';

type Values = Record<string, unknown>;

/** Settings that a service holds for the running app, at hand without waiting. */
export function createRemoteValues(address: string, key: string) {
  const listeners = new Set<(values: Values) => void>();
  let values: Values = {};

  const remote = {
    get: (name: string): unknown => values[name],
    /** Lays new values over those at hand. */
    receive(received: Values) {
      values = { ...values, ...received };
      for (const listener of listeners) listener(values);
    },
    onChange(listener: (values: Values) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /**
     * Asks the service, if the build names one. What is at hand stays when it doesn't answer; false
     * says that asking again may help.
     */
    async load(): Promise<boolean> {
      if (!address) return true;
      const headers = { authorization: `Bearer ${key}` };
      const { ok, data } = await exchange({ method: 'GET', address, headers });
      if (ok && data && typeof data === 'object') remote.receive({ ...data });
      return ok;
    },
  };
  return remote;
}
