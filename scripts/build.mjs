import { existsSync } from 'node:fs';
import { browserVersion } from './lib/browserVersion.mjs';
import { installPackages } from './lib/packages.mjs';

/** Without these nobody can buy anything; README.md tells what each one is. */
const NEEDED = [
  'EXPO_PUBLIC_API',
  'EXPO_PUBLIC_IMAGES',
  'EXPO_PUBLIC_SEARCH_HOST',
  'EXPO_PUBLIC_SEARCH_APPLICATION',
  'EXPO_PUBLIC_SEARCH_KEY',
  'EXPO_PUBLIC_PAYMENT_API',
  'EXPO_PUBLIC_PAYMENT_PAGE',
];

try {
  await installPackages();
  if (existsSync('.env.local')) process.loadEnvFile('.env.local');
  const missing = NEEDED.filter((name) => !process.env[name]);
  if (missing.length)
    console.warn(`Needed for the shop to sell, and not set: ${missing.join(', ')}`);
  const folder = await browserVersion({ sample: false });
  console.log(`The browser version is in ${folder}`);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
