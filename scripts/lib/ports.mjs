import { createServer } from 'node:net';

/** Takes a port for a moment and tells its number; 0 means any. */
export const tryPort = (wanted = 0, host = '127.0.0.1') =>
  new Promise((resolve, reject) => {
    const server = createServer().on('error', reject);
    server.listen(wanted, host, () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

/** Says at once, before anything is built, that the app's port is taken. */
export const checkAppPort = () => {
  const port = Number(process.env.PORT) || 8080;
  return tryPort(port, process.env.HOST).catch(({ message }) => {
    throw new Error(`Port ${port} can't be used (${message}). PORT sets another.`);
  });
};
