import { existsSync, readFileSync } from 'node:fs';
import { browserVersion } from './lib/browserVersion.mjs';
import { installPackages } from './lib/packages.mjs';

/** Without these settings, nobody can buy anything. README.md explains them. */
const NEEDED = [
  'EXPO_PUBLIC_API',
  'EXPO_PUBLIC_IMAGES',
  'EXPO_PUBLIC_SEARCH_HOST',
  'EXPO_PUBLIC_SEARCH_APPLICATION',
  'EXPO_PUBLIC_SEARCH_KEY',
  'EXPO_PUBLIC_PAYMENT_API',
  'EXPO_PUBLIC_PAYMENT_PAGE',
];

const isUnset = (name) => !process.env[name]?.trim();

/** The services whose address isn’t set: the app requests them from its own host. */
function unsetAddresses() {
  const [config, settings] = ['AppConfig', 'EnvConfig'].map((name) =>
    readFileSync(`App/config/${name}.ts`, 'utf8').replace(/\/\/ Offered .*/s, ''),
  );
  const matches = `${config}${settings}`.matchAll(
    /(EXPO_PUBLIC_(?!STAGING)\w+),\s*`\$\{sampleOrigin/g,
  );
  return [...new Set([...matches].map(([, name]) => name))].filter(isUnset);
}

try {
  await installPackages();
  if (existsSync('.env.local')) process.loadEnvFile('.env.local');
  const missing = NEEDED.filter(isUnset);
  if (missing.length)
    console.warn(`Needed for the shop to sell, and not set: ${missing.join(', ')}`);
  const others = unsetAddresses().filter((name) => !missing.includes(name));
  if (others.length)
    console.warn(`Not set, and so looked for on the app’s own host: ${others.join(', ')}`);
  const folder = await browserVersion({ sample: false });
  console.log(`The browser version is in ${folder}`);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
