import { readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { platform, tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { browserVersion } from '../lib/browserVersion.mjs';
import { filesIn } from '../lib/buildOnce.mjs';
import { phoneScript, releaseVersion } from '../lib/releaseVersion.mjs';
import { must } from '../lib/run.mjs';

const SAMPLE_ONLY = 'sampleDevice';

const scriptsWithSample = (folder) =>
  filesIn(folder).filter(
    (file) => file.endsWith('.js') && readFileSync(file, 'utf8').includes(SAMPLE_ONLY),
  );

/** Phones get bytecode; its compiler comes with React Native. */
async function compile(script) {
  const { resolve } = createRequire(createRequire(import.meta.url).resolve('react-native'));
  const systems = { darwin: 'osx-bin', win32: 'win64-bin' };
  const folder = join(dirname(resolve('hermes-compiler')), 'hermesc');
  const bytecode = join(tmpdir(), `domvela-${process.pid}.hbc`);
  const compiler = join(folder, systems[platform()] ?? 'linux64-bin', 'hermesc');
  await must(compiler, ['-O0', '-w', '-emit-binary', '-out', bytecode, script]);
  rmSync(bytecode);
}

try {
  const leaks = scriptsWithSample(await releaseVersion());
  if (leaks.length) throw new Error(`${SAMPLE_ONLY} is in ${leaks.join(', ')}`);
  // If the names searched for above were renamed, the search would find nothing and pass. This
  // makes sure that they exist.
  if (!scriptsWithSample(await browserVersion()).length)
    throw new Error(`The sample version has no ${SAMPLE_ONLY}`);
  for (const system of ['android', 'ios']) await compile(await phoneScript(system));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
