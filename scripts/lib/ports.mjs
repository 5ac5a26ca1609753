import { connect, createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';

/** Resolves to the `wanted` port, or to any free one for 0. Rejects if the port isn't free. */
export const tryPort = (wanted = 0, host = '127.0.0.1') =>
  new Promise((resolve, reject) => {
    const server = createServer().on('error', reject);
    server.listen(wanted, host, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

const answers = (port) =>
  new Promise((resolve) => {
    const socket = connect(port, 'localhost', () => resolve(true));
    socket.on('error', () => resolve(false)).on('connect', () => socket.destroy());
  });

/** Resolves as soon as a server answers at this port. */
export async function untilPortAnswers(port) {
  while (!(await answers(port))) await setTimeout(100);
}

/** Rejects if the app's port can't be used. Call it first: a build takes a minute. */
export const checkAppPort = () => {
  const port = Number(process.env.PORT) || 8080;
  return tryPort(port, process.env.HOST).catch(({ code, message }) => {
    const reason = code === 'EADDRINUSE' ? 'is in use' : `can't be used (${message})`;
    throw new Error(`Port ${port} ${reason}. Set another one, such as PORT=${port + 1}.`);
  });
};
