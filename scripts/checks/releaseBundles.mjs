import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { browserVersion } from '../lib/browserVersion.mjs';
import { must, node, program } from '../lib/run.mjs';

const RELEASE = 'build/release';
const SAMPLE_ONLY = 'sampleDevice';

const scriptsIn = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => /\.(js|hbc)$/.test(name))
    .map((name) => join(folder, name));

const holdsSample = (file) => readFileSync(file).includes(SAMPLE_ONLY);

try {
  const platforms = ['android', 'ios', 'web'];
  const exported = platforms.flatMap((name) => ['-p', name]);
  await must(node, [...program.expo, 'export', ...exported, '--output-dir', RELEASE], {
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_PUBLIC_SAMPLE: undefined },
  });
  const scripts = scriptsIn(RELEASE);
  for (const platform of platforms)
    if (!scripts.some((file) => file.includes(join('js', platform))))
      throw new Error(`There is no script bundle for ${platform}`);
  const leaks = scripts.filter(holdsSample);
  if (leaks.length) throw new Error(`${SAMPLE_ONLY} is in ${leaks.join(', ')}`);
  // If the names searched for above were renamed, the search would find nothing and pass. This
  // makes sure that they exist.
  if (!scriptsIn(await browserVersion()).some(holdsSample))
    throw new Error(`The sample version has no ${SAMPLE_ONLY}`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
