import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { must, node, program } from '../lib/run.mjs';

/** What starts the app's component in each shell. */
const starts = {
  'MainActivity.kt': 'getMainComponentName(): String = "Domvela"',
  'AppDelegate.swift': 'withModuleName: "Domvela"',
};

const folder = mkdtempSync(join(tmpdir(), 'domvela-shells-'));
try {
  for (const part of ['App/assets', 'app.json', 'package.json', 'scripts/plugins'])
    cpSync(part, join(folder, part), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const prebuild = [resolve(...program.expo), 'prebuild', '--no-install', '--platform', 'all'];
  await must(node, prebuild, { cwd: folder, env: { CI: '1', EXPO_OFFLINE: '1' } });

  const files = ['android', 'ios'].flatMap((shell) =>
    readdirSync(join(folder, shell), { recursive: true }).map((name) => join(folder, shell, name)),
  );
  for (const [name, start] of Object.entries(starts)) {
    const file = files.find((each) => each.endsWith(name));
    if (!file || !readFileSync(file, 'utf8').includes(start))
      throw new Error(`${name} doesn't start the component "Domvela"`);
  }
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
