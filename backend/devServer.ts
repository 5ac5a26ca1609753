import type { IncomingMessage, Server } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { createApp } from './app';

/** The sample back end. All other requests go on to Expo's dev server, which has the app. */
export function createDevShop(devServer: URL) {
  const shop = new Hono();
  shop.use('/fonts/*', serveStatic({ root: 'App/assets' }));
  shop.route('/', createApp());
  shop.all('*', (context) => {
    // `new URL(path, devServer)` would send "//other.host/page" to that host.
    const { pathname, search } = new URL(context.req.url);
    return proxy(Object.assign(new URL(devServer), { pathname, search }), context.req);
  });
  return shop;
}

/** Live reload uses web sockets: passes each one through to the dev server. */
export function passOnWebSockets(server: Server, devServer: URL) {
  server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    const devSocket = connect(Number(devServer.port), devServer.hostname, () => {
      const headers = request.rawHeaders.map((text, index) =>
        index % 2 ? `${text}\r\n` : `${text}: `,
      );
      devSocket.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
      devSocket.write(head);
      socket.pipe(devSocket).pipe(socket);
    });
    devSocket.on('error', () => socket.destroy());
    socket.on('error', () => devSocket.destroy());
  });
}
