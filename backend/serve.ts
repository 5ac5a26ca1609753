import type { Server } from 'node:http';
import { serve } from '@hono/node-server';
import { createDevShop, passOnWebSockets } from './devServer';
import { createShop } from './shop';

const port = Number(process.env.PORT) || 8080;
const hostname = process.env.HOST || '127.0.0.1';
const devServer = process.env.DOMVELA_DEV_SERVER && new URL(process.env.DOMVELA_DEV_SERVER);

const shop = devServer ? createDevShop(devServer) : createShop(process.env.DOMVELA_WEB || 'dist');

const server = serve({ fetch: shop.fetch, port, hostname }, () => {
  console.log(`Domvela: http://localhost:${port}`);
}) as Server;

if (devServer) passOnWebSockets(server, devServer);
