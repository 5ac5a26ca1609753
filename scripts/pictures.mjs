import { installPackages } from './lib/packages.mjs';
import { startMain } from './lib/run.mjs';

await installPackages();
startMain(['--import', 'tsx', 'scripts/pictures/draw.ts', ...process.argv.slice(2)]);
