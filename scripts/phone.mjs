import { prepare } from './lib/packages.mjs';
import { program, startMain } from './lib/run.mjs';

const [platform] = process.argv.slice(2);

await prepare();
startMain([...program.expo, `run:${platform}`], { env: { EXPO_NO_TYPESCRIPT_SETUP: '1' } });
