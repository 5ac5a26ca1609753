import { installPackages } from './lib/packages.mjs';
import { checkAppPort, tryPort } from './lib/ports.mjs';
import { node, program, start } from './lib/run.mjs';

/** The back end starts anew, with fresh data, when one of these changes. */
const watched = ['--watch-path=backend', '--watch-path=App/library/http'];

try {
  await checkAppPort();
  await installPackages();
  const port = await tryPort();
  const env = { EXPO_PUBLIC_SAMPLE: '1', EXPO_OFFLINE: '1', EXPO_NO_TYPESCRIPT_SETUP: '1' };
  const servers = [
    start(node, [...program.expo, 'start', '--localhost', '--port', `${port}`], {
      env,
      stdio: ['ignore', 'inherit', 'inherit'],
    }),
    start(node, [...watched, '--watch-preserve-output', ...program.serve], {
      env: { DOMVELA_DEV_SERVER: `http://localhost:${port}` },
    }),
  ];
  for (const server of servers) server.on('exit', (code) => process.exit(code ?? 1));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
