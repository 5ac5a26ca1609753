import { readFileSync } from 'node:fs';
import { must } from './run.mjs';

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

/** Installs the packages, unless node_modules already matches the lock file. */
export async function installPackages() {
  if (areInstalled()) return;
  console.log('Installing the packages (a few minutes the first time) …');
  await must('npm ci --no-audit --no-fund --fetch-retries=4', [], { shell: true });
}
