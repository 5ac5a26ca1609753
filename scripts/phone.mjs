import { installPackages } from './lib/packages.mjs';
import { program, startMain } from './lib/run.mjs';

const [platform] = process.argv.slice(2);

await installPackages();
startMain([...program.expo, `run:${platform}`], { env: { EXPO_NO_TYPESCRIPT_SETUP: '1' } });
