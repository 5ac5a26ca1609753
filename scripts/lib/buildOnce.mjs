import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { must, nodePath, program } from './run.mjs';

const SOURCES = [
  'App',
  'public',
  'scripts/bundler',
  'scripts/lib/browserVersion.mjs',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package.json',
  'package-lock.json',
];
const TESTS = /\.test\.tsx?$/;
const BUILDS = 'build';

export const filesIn = (path) =>
  statSync(path).isDirectory()
    ? readdirSync(path, { recursive: true })
        .map((name) => join(path, name))
        .filter((file) => !TESTS.test(file) && statSync(file).isFile())
        .sort()
    : [path];

function hashOf(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const settingFiles = readdirSync('.').filter((name) => /^\.env/.test(name));
  for (const file of [...SOURCES, ...settingFiles].flatMap(filesIn))
    hash.update(`\n${file}\n`).update(readFileSync(file));
  return hash.digest('hex').slice(0, 12);
}

function removeOldBuilds(kind, maxBuilds) {
  const builds = readdirSync(BUILDS)
    .filter((name) => name.startsWith(`${kind}-`))
    .map((name) => join(BUILDS, name))
    .sort((one, other) => statSync(other).mtimeMs - statSync(one).mtimeMs);
  for (const build of builds.slice(maxBuilds)) rmSync(build, { recursive: true, force: true });
}

/**
 * Returns the folder of a build, and builds it first if the sources have changed. Each state of the
 * sources has its own folder, so that a new build doesn't remove the files of a running server.
 */
export async function buildOnce({
  kind,
  sample,
  systems,
  options = [],
  maxBuilds,
  finish = () => {},
}) {
  const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_PUBLIC_SAMPLE: sample ? '1' : undefined };
  const settings = Object.entries({ ...process.env, ...env })
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort();
  const folder = join(BUILDS, `${kind}-${hashOf(settings)}`);
  if (existsSync(folder)) return folder;

  console.log(`Building the ${kind} version (about a minute) …`);
  const unfinished = `${folder}.${process.pid}`;
  // A stopped build leaves an empty icon file here, which would make all later builds fail.
  rmSync('.expo/web', { recursive: true, force: true });
  try {
    const exported = systems.flatMap((system) => ['-p', system]);
    const args = [...program.expo, 'export', ...exported, ...options, '--output-dir', unfinished];
    await must(nodePath, args, { env });
    finish(unfinished);
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  removeOldBuilds(kind, maxBuilds);
  return folder;
}
