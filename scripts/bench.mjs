import { readFileSync, writeFileSync } from 'node:fs';
import { browserVersion } from './lib/browserVersion.mjs';
import { installPackages } from './lib/packages.mjs';
import { tryPort } from './lib/ports.mjs';
import { nodePath, program, start } from './lib/run.mjs';

const RECORDED = 'scripts/bench/figures.json';

const serveApp = async () => {
  const env = { PORT: `${await tryPort()}`, DOMVELA_WEB: await browserVersion() };
  const server = start(nodePath, program.serve, { env, stdio: ['ignore', 'pipe', 'inherit'] });
  await new Promise((resolve) => server.stdout.once('data', resolve));
  return `http://localhost:${env.PORT}`;
};

await installPackages();
const address = await serveApp();
console.log('Measuring (about a minute and a half) …');
const { measureStartUp } = await import('./bench/startUp.mjs');
const { measureTaps } = await import('./bench/taps.mjs');
const { measureLongList } = await import('./bench/longList.mjs');

// The results, by the names that the table shows.
const figures = {
  ...(await measureStartUp(address)),
  ...(await measureTaps(address)),
  ...(await measureLongList(address)),
};

const recorded = JSON.parse(readFileSync(RECORDED, 'utf8'));
const rounded = (value) => Number(value.toPrecision(3));
console.table(
  Object.fromEntries(
    Object.entries(figures).map(([name, value]) => [
      name,
      { now: rounded(value), recorded: recorded[name] },
    ]),
  ),
);

if (process.argv.includes('--record')) {
  const newFigures = Object.entries(figures).map(([name, value]) => [name, rounded(value)]);
  writeFileSync(RECORDED, `${JSON.stringify(Object.fromEntries(newFigures), null, 2)}\n`);
}
process.exit();
