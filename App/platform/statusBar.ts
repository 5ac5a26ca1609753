import { createListeners } from '@/basics/listeners';

type Style = 'light' | 'dark';

let requests: { style: Style }[] = [];
const changes = createListeners();

function change(newRequests: typeof requests) {
  requests = newRequests;
  changes.notify();
}

/** The colour of the texts in an iPhone's status bar. The newest request decides. */
export const statusBar = {
  style: (): Style => requests.at(-1)?.style ?? 'dark',
  onChange: changes.add,
  /** Requests a colour, and returns a function that withdraws the request. */
  ask(style: Style) {
    const request = { style };
    change([...requests, request]);
    return () => change(requests.filter((each) => each !== request));
  },
};
