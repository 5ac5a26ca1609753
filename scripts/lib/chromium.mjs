import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isProgram = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const inPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find(isProgram);

/** The path of the installed Chromium. As root on Debian, it is installed if it's missing. */
export async function findChromium() {
  const found = process.env.CHROMIUM_PATH || inPath();
  if (found) return found;
  let output = '';
  if (process.getuid?.() === 0 && isProgram('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    // Waits for other installations that may be running on this machine.
    const patient = ['-o', 'DPkg::Lock::Timeout=600', '-o', 'Acquire::Retries=3'];
    const install = ['install', '-y', '--no-install-recommends', 'chromium'];
    await run('apt-get', [...patient, 'update'], { env });
    ({ output } = await run('apt-get', [...patient, ...install], { env }));
  }
  const installed = inPath();
  if (installed) return installed;
  throw new Error(`${output}Install Chromium or Chrome, or name its program in CHROMIUM_PATH.`);
}
