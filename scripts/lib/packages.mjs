import { readFileSync } from 'node:fs';
import { must, node } from './run.mjs';

const packagesOf = (file) => {
  try {
    return JSON.parse(readFileSync(file, 'utf8')).packages;
  } catch {
    return {};
  }
};

function areInstalled() {
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([path, { version, optional, devOptional }]) =>
      !path ||
      installed[path]?.version === version ||
      ((optional || devOptional) && !installed[path]),
  );
}

/** Makes node_modules fit the lock file, and what the app knows of the answers fit their types. */
export async function prepare() {
  if (!areInstalled()) {
    console.log('Installing the packages (a few minutes the first time) …');
    await must('npm ci --no-audit --no-fund --fetch-retries=4', [], { shell: true });
  }
  await must(node, ['scripts/shapes.mjs']);
}
