import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join, relative } from 'node:path';
import { must, node, program } from './run.mjs';

const SOURCES = [
  'App',
  'public',
  'scripts/bundler',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package.json',
  'package-lock.json',
];
const TESTS = /\.test\.tsx?$/;
const BUILDS = 'build';
const KEPT = 20;

const filesIn = (path) =>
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

function removeOldBuilds() {
  const builds = readdirSync(BUILDS)
    .filter((name) => name.startsWith('browser-'))
    .map((name) => join(BUILDS, name))
    .sort((one, other) => statSync(other).mtimeMs - statSync(one).mtimeMs);
  for (const build of builds.slice(KEPT)) rmSync(build, { recursive: true, force: true });
}

/** The app starts without the code that its screens share; scripts/bundler/importPart.js fetches it for them. */
function startWithoutSharedCode(page) {
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/;
  const note = '<meta name="shared-code" content="$1">';
  writeFileSync(page, readFileSync(page, 'utf8').replace(shared, note));
}

/**
 * Browsers read most functions only when they are first called, which is when a shopper has tapped:
 * a third of the wait for a new screen. Asked like this, they read them while the file comes. The
 * start would have to wait for that: of its own file it needs half.
 */
function readAhead(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const isOfStart = (file) => page.includes(`<script src="/${relative(folder, file)}"`);
  const later = filesIn(join(folder, '_expo')).filter(
    (file) => file.endsWith('.js') && !isOfStart(file),
  );
  for (const file of later)
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
}

/**
 * The folder of the browser version, built first when something of it has changed. Each state of the
 * sources has a folder of its own, so that a new build takes nothing away from a running server.
 */
export async function browserVersion({ sample = true } = {}) {
  const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_PUBLIC_SAMPLE: sample ? '1' : undefined };
  const settings = Object.entries({ ...process.env, ...env })
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort();
  const folder = join(BUILDS, `browser-${hashOf(settings)}`);
  if (existsSync(folder)) return folder;

  console.log('Building the browser version (about half a minute) …');
  const unfinished = `${folder}.${process.pid}`;
  // A build that was stopped leaves an empty icon here, over which each later one would fail.
  rmSync('.expo/web', { recursive: true, force: true });
  try {
    await must(node, [...program.expo, 'export', '-p', 'web', '--output-dir', unfinished], { env });
    startWithoutSharedCode(join(unfinished, 'index.html'));
    readAhead(unfinished);
    cpSync('App/assets/fonts', join(unfinished, 'fonts'), { recursive: true });
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  removeOldBuilds();
  return folder;
}
