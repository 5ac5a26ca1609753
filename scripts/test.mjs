import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { relative } from 'node:path';
import { browserVersion } from './lib/browserVersion.mjs';
import { findChromium } from './lib/chromium.mjs';
import { installPackages } from './lib/packages.mjs';
import { nodePath, run } from './lib/run.mjs';

const REPORTS = 'build/reports';
const TYPESCRIPT = 'node_modules/typescript/bin/tsc';
const BIOME = [
  'node_modules/@biomejs/biome/bin/biome',
  'check',
  '--error-on-warnings',
  '--colors=off',
];
const MINUTES = 30;
const total = { passed: 0, failed: 0 };

const outOfTime = () =>
  new Promise((_, reject) => {
    setTimeout(() => reject(new Error(`Not done after ${MINUTES} minutes`)), MINUTES * 60_000);
  });

/** Runs one step, and prints a line with its result, below the output of a failed one. */
async function step(name, work) {
  const begin = Date.now();
  const {
    passed = 0,
    failed = 0,
    output = '',
  } = await Promise.race([work(), outOfTime()]).catch((error) => ({
    failed: 1,
    output: error.message,
  }));
  const seconds = Math.round((Date.now() - begin) / 1000);
  if (failed) console.log(`\n${output}`);
  console.log(`${failed ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed (${seconds} s)`);
  total.passed += passed;
  total.failed += failed;
  return !failed;
}

const check =
  (...command) =>
  async () => {
    const { code, output } = await run(nodePath, command);
    return code === 0 ? { passed: 1 } : { failed: 1, output };
  };

/** Each worker needs a core, and the memory of a browser. */
const jest =
  (workers, ...projects) =>
  async () => {
    const report = `${REPORTS}/${projects.join('-')}.json`;
    const { code, output } = await run(nodePath, [
      'node_modules/jest/bin/jest.js',
      '--selectProjects',
      ...projects,
      `--maxWorkers=${Math.max(1, Math.min(workers, availableParallelism() - 1))}`,
      '--json',
      `--outputFile=${report}`,
    ]);
    // Without a report, Jest itself has failed, and its output says why.
    if (!existsSync(report)) return { failed: 1, output };
    const tests = JSON.parse(readFileSync(report, 'utf8'));
    const failed = tests.numFailedTests + tests.numRuntimeErrorTestSuites;
    const failures = tests.testResults
      .filter(({ status }) => status === 'failed')
      .map(({ name, message }) => `${relative('.', name)}\n${message}`);
    return {
      passed: tests.numPassedTests,
      failed: failed || (code === 0 ? 0 : 1),
      output: failures.join('\n') || output,
    };
  };

/** Checks the release builds, and runs them as phones do. */
async function phoneSteps() {
  const isBuilt = await step('Release bundles', check('scripts/checks/releaseBundles.mjs'));
  if (!isBuilt) return;
  const routes = ['--import', 'tsx', 'scripts/checks/phoneRoutes.mjs'];
  const small = ['--width', '360', '--height', '640'];
  await Promise.all([
    step('All screens on small Android phones', check(...routes, 'android', ...small)),
    step('All screens on iPhones with large texts', check(...routes, 'ios', '--large-text')),
    step('Links and messages on phones', check('--import', 'tsx', 'scripts/checks/openings.mjs')),
    step('Lost answers on phones', check('--import', 'tsx', 'scripts/checks/lostAnswers.mjs')),
    step('Forms of ended apps', check('--import', 'tsx', 'scripts/checks/endedApps.mjs')),
  ]);
  // These use several cores by themselves.
  await step('Shoppers who go to and fro', check('--import', 'tsx', 'scripts/checks/walks.mjs'));
}

/** The steps that need a build. The journeys begin after `others`, which keep the machine busy. */
async function builtSteps(others) {
  const built = await step('Browser version', async () => {
    await browserVersion();
    // Installs Chromium before several steps use it at the same time.
    process.env.CHROMIUM_PATH = await findChromium();
    return { passed: 1 };
  });
  if (!built) return;
  await Promise.all([
    step('Read by the oldest browsers', check('scripts/checks/oldestBrowsers.mjs')),
    others.then(() => step('Journeys', jest(4, 'journeys'))),
    phoneSteps(),
  ]);
}

try {
  await installPackages();
} catch (error) {
  console.log(`${error.message}\n0 passed, 1 failed`);
  process.exit(1);
}
rmSync(REPORTS, { recursive: true, force: true });
mkdirSync(REPORTS, { recursive: true });

const unitTests = step('Unit and component tests', jest(8, 'logic', 'screens', 'android'));
await Promise.all([
  step('Types', check(TYPESCRIPT)),
  // The first check sees only the `.web` file where phones have another one.
  step('Types on phones', check(TYPESCRIPT, '--project', 'tsconfig.phone.json')),
  step('Lint and format', check(...BIOME)),
  step('Directions of imports', check('scripts/checks/layers.mjs')),
  step('What is only offered', check('scripts/checks/offered.mjs')),
  step('Native shells', check('scripts/checks/nativeShells.mjs')),
  unitTests,
  builtSteps(unitTests),
]);

console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
