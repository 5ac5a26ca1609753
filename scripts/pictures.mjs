import { prepare } from './lib/packages.mjs';
import { startMain } from './lib/run.mjs';

await prepare();
startMain(['--import', 'tsx', 'scripts/pictures/draw.ts', ...process.argv.slice(2)]);
