import { createHash } from 'node:crypto';
import { parseArgs } from 'node:util';
import { releaseVersion } from '../lib/releaseVersion.mjs';
import { nodePath, run } from '../lib/run.mjs';
import { detours } from './walks/detours.mjs';
import { flows } from './walks/flows.mjs';
import { walk } from './walks/walk.mjs';

const COMMAND = ['--import', 'tsx', 'scripts/checks/walks.mjs'];
const USAGE = `Uses the app as shoppers do who go to and fro: walks each flow of walks/flows.mjs once with each detour
of walks/detours.mjs, which disturbs one of its steps.

  node ${COMMAND.join(' ')} [FLOW [DETOUR]]

  --seed WORD   another choice of the disturbed steps, and of what is done instead of a flow
  --step N      disturbs this step, counted from 0, or "all" of them, one after the other`;

const PROCESSES = 4;

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    // With this seed, the walks also find the faults that led to this check.
    seed: { type: 'string', default: '53' },
    step: { type: 'string' },
    help: { type: 'boolean' },
    /** Which of the processes that share the walks this one is. */
    part: { type: 'string' },
  },
});
const { seed, step, part } = values;

/** Picks the same entry each time for the same names. */
function pick(entries, ...names) {
  const hash = createHash('sha256')
    .update([seed, ...names].join())
    .digest();
  return entries[hash.readUInt32BE() % entries.length];
}

const namesIn = (table, chosen) => Object.keys(table).filter((name) => !chosen || name === chosen);

/** The numbers of the steps that a detour can disturb. */
function stepsFor({ steps }, { givesUp, hasTypos }) {
  const all = [...steps.keys()];
  // The last step makes the change, so the flow can't be given up there.
  if (givesUp) return all.slice(0, -1);
  const withTypos = all.filter((at) => steps[at].typo);
  return hasTypos && withTypos.length ? withTypos : all;
}

const [chosenFlow, chosenDetour] = positionals;
const walks = namesIn(flows, chosenFlow).flatMap((flow) =>
  namesIn(detours, chosenDetour).flatMap((detour) => {
    const steps = stepsFor(flows[flow], detours[detour]);
    const chosenStep = step === undefined ? pick(steps, flow, detour) : Number(step);
    return (step === 'all' ? steps : [chosenStep]).map((at) => ({ flow, detour, at }));
  }),
);

/** What a shopper may do instead of a flow. */
const othersThan = (flow) =>
  Object.values(flows).filter(
    (each) => each !== flow && !each.isForGuests === !flow.isForGuests && !each.isOnlyFirst,
  );

async function check({ flow, detour, at }) {
  const { steps, faults } = await walk({
    flow: flows[flow],
    step: flows[flow].steps[at],
    detour: detours[detour],
    otherFlow: pick(othersThan(flows[flow]), flow, detour),
  }).catch(({ stack }) => ({ steps: [], faults: [stack] }));
  if (!faults.length) return;
  process.exitCode = 1;
  console.log(`✗ ${flow}, ${detour}
  ${steps.join(' > ')}
  ${faults.join('\n  ')}
  To repeat it: node ${COMMAND.join(' ')} "${flow}" "${detour}" --step ${at} --seed ${seed}
`);
}

/** Shares the walks among processes, and prints what they report. */
async function checkAll() {
  // Otherwise each of them would build it.
  await releaseVersion();
  const results = await Promise.all(
    Array.from({ length: PROCESSES }, (_, index) =>
      run(nodePath, [...COMMAND, ...process.argv.slice(2), '--part', `${index}`]),
    ),
  );
  for (const { code, output } of results) {
    process.stdout.write(output);
    if (code !== 0) process.exitCode = 1;
  }
}

if (values.help) console.log(USAGE);
else if (part)
  for (const each of walks.filter((_, index) => index % PROCESSES === Number(part)))
    await check(each);
else await checkAll();
