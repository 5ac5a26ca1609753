import { browserVersion } from './lib/browserVersion.mjs';
import { installPackages } from './lib/packages.mjs';
import { checkAppPort } from './lib/ports.mjs';
import { program, startMain } from './lib/run.mjs';

try {
  await checkAppPort();
  await installPackages();
  startMain(program.serve, { env: { DOMVELA_WEB: await browserVersion() } });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
