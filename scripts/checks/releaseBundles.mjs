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
  if (leaks.length)
    throw new Error(`The release contains sample code (${SAMPLE_ONLY}): ${leaks.join(', ')}`);
  // If `sampleDevice` had another name, the search above would find nothing and pass. This makes
  // sure that the name is right.
  if (!scriptsWithSample(await browserVersion()).length)
    throw new Error(`This check searches for ${SAMPLE_ONLY}, but the sample version has none`);
  for (const system of ['android', 'ios']) await compile(await phoneScript(system));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
