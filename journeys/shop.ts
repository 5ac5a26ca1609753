import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { type ServerType, serve } from '@hono/node-server';
import { controlsOf } from '../backend/connect';
import { createShop } from '../backend/shop';

/** The shortest time that a phone waits for an answer, so that journeys also tap meanwhile. */
const LATENCY_MS = 120;

/** The app with a sample back end of its own, so that journeys don't meet in one cart. */
export async function openShop() {
  const shop = createShop(process.env.DOMVELA_WEB ?? 'dist');
  const answer: typeof shop.fetch = async (request, ...rest) => {
    const response = await shop.fetch(request, ...rest);
    if (request.headers.get('sec-fetch-dest') === 'empty') await pause(LATENCY_MS);
    return response;
  };
  const server = await new Promise<ServerType>((resolve) => {
    const opened = serve({ fetch: answer, port: 0, hostname: '127.0.0.1' }, () => resolve(opened));
  });
  return {
    ...controlsOf(shop),
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => new Promise((resolve) => server.close(resolve)),
  };
}

export type Shop = Awaited<ReturnType<typeof openShop>>;
