import { createApp } from '../../backend/app.ts';
import { controlsOf } from '../../backend/connect.ts';
import { DROPPED } from '../../backend/control.ts';

/** The phone's connection. Its own sample back end answers all requests, whatever their host. */
export function createNetwork(clock) {
  const app = createApp(() => new Date(clock.date()));
  let openRequests = 0;
  const network = {
    backend: controlsOf(app),
    /** How long each answer takes. */
    delayMs: 50,
    /** Which answers break off after their headers: `({ method, path }) => boolean`. */
    breaksOff: () => false,
    state: { type: 'WIFI', isConnected: true, isInternetReachable: true },
    /** Changes what the phone reports about its connection. Requests still get through. */
    setState(state) {
      Object.assign(network.state, state);
      network.onChange();
    },
    /** Requests an address of the back end directly, not through the phone. */
    load: (url, options) => app.fetch(new Request(url, options)),
    /** Whether the back end is still working. The phone's clock stands still meanwhile. */
    isBusy: () => openRequests > 0,
    /** Reports 'answer', 'data' and 'end', or an 'error', until the returned function is called. */
    send({ url, method, headers, body }, report) {
      let isOpen = true;
      const deliver = (answer, data) => {
        if (!isOpen) return;
        const { status, statusText } = answer;
        if (answer.headers.has(DROPPED)) return report('error', 'The connection was lost');
        report('answer', JSON.stringify({ status, statusText, headers: [...answer.headers] }));
        if (network.breaksOff({ method, path: new URL(url).pathname }))
          return report('error', 'Unexpected end of the answer');
        report('data', data);
        report('end');
      };
      const ask = async () => {
        const request = new Request(url, { method, headers: [...headers], body });
        const answer = await app.fetch(request);
        const data = Buffer.from(await answer.arrayBuffer());
        clock.later(() => deliver(answer, data), network.delayMs);
      };
      openRequests += 1;
      ask().finally(() => {
        openRequests -= 1;
      });
      return () => {
        isOpen = false;
      };
    },
  };
  return network;
}
