import { createApp } from '../../backend/app.ts';
import { controlsOf } from '../../backend/connect.ts';
import { DROPPED } from '../../backend/control.ts';

/** The phone's connection: whatever the host of a request, a sample back end of its own answers. */
export function createNetwork(clock) {
  const app = createApp(() => new Date(clock.date()));
  let asked = 0;
  const network = {
    backend: controlsOf(app),
    /** How long an answer is on its way. */
    delayMs: 50,
    /** Which answers break off after their headers: `({ method, path }) => boolean`. */
    breaksOff: () => false,
    state: { type: 'WIFI', isConnected: true, isInternetReachable: true },
    /** Changes what the phone says of its connection; requests get through all the same. */
    say(state) {
      Object.assign(network.state, state);
      network.onChange();
    },
    /** What the back end has at an address, without the phone's knowledge. */
    load: (url) => app.fetch(new Request(url)),
    /** Whether the back end is at work, which takes no time of the phone's. */
    isAsked: () => asked > 0,
    /** Reports 'answer', 'data' and 'end', or an 'error'. Returns a function that cancels them. */
    send({ url, method, headers, body }, tell) {
      let isOpen = true;
      const deliver = (answer, data) => {
        if (!isOpen) return;
        const { status, statusText } = answer;
        if (answer.headers.has(DROPPED)) return tell('error', 'The connection was lost');
        tell('answer', JSON.stringify({ status, statusText, headers: [...answer.headers] }));
        if (network.breaksOff({ method, path: new URL(url).pathname }))
          return tell('error', 'Unexpected end of the answer');
        tell('data', data);
        tell('end');
      };
      const ask = async () => {
        const request = new Request(url, { method, headers: [...headers], body });
        const answer = await app.fetch(request);
        const data = Buffer.from(await answer.arrayBuffer());
        clock.later(() => deliver(answer, data), network.delayMs);
      };
      asked += 1;
      ask().finally(() => {
        asked -= 1;
      });
      return () => {
        isOpen = false;
      };
    },
  };
  return network;
}
