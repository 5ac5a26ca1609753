import { installPackages } from './lib/packages.mjs';
import { node, program, start } from './lib/run.mjs';

const [platform] = process.argv.slice(2);

await installPackages();
start(node, [...program.expo, `run:${platform}`], { env: { EXPO_NO_TYPESCRIPT_SETUP: '1' } }).on(
  'exit',
  (code) => process.exit(code ?? 1),
);
