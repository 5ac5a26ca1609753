import type { AddressInfo } from 'node:net';
import { type ServerType, serve } from '@hono/node-server';
import { controlsOf } from '../backend/connect';
import { createShop } from '../backend/shop';

/** The app with a sample back end of its own, so that journeys don't meet in one cart. */
export async function openShop() {
  const shop = createShop(process.env.DOMVELA_WEB ?? 'dist');
  const server = await new Promise<ServerType>((resolve) => {
    const opened = serve({ fetch: shop.fetch, port: 0, hostname: '127.0.0.1' }, () =>
      resolve(opened),
    );
  });
  return {
    ...controlsOf(shop),
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => new Promise((resolve) => server.close(resolve)),
  };
}

export type Shop = Awaited<ReturnType<typeof openShop>>;
