import { browserVersion } from './lib/browserVersion.mjs';
import { installPackages } from './lib/packages.mjs';
import { checkAppPort } from './lib/ports.mjs';
import { node, program, start } from './lib/run.mjs';

try {
  await checkAppPort();
  await installPackages();
  const folder = await browserVersion();
  const server = start(node, program.serve, { env: { DOMVELA_WEB: folder } });
  server.on('exit', (code) => process.exit(code ?? 1));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
