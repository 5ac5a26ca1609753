import { createInterface } from 'node:readline';
import { installPackages } from './lib/packages.mjs';
import { checkAppPort, tryPort, untilPortAnswers } from './lib/ports.mjs';
import { program, startMain } from './lib/run.mjs';

/** When a file in these folders changes, the back end restarts with fresh data. */
const watched = ['--watch-path=backend', '--watch-path=App/http', '--watch-path=App/shop'];

try {
  await checkAppPort();
  await installPackages();
  const port = await tryPort();
  const env = { EXPO_PUBLIC_SAMPLE: '1', EXPO_OFFLINE: '1', EXPO_NO_TYPESCRIPT_SETUP: '1' };
  const bundler = startMain([...program.expo, 'start', '--localhost', '--port', `${port}`], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  createInterface(bundler.stdout).on('line', (line) => {
    // Hides the bundler's own address, where the app has no back end.
    if (!line.includes(`:${port}`)) console.log(line);
  });
  await untilPortAnswers(port);
  startMain([...watched, '--watch-preserve-output', ...program.serve], {
    env: { DOMVELA_DEV_SERVER: `http://localhost:${port}` },
  });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
