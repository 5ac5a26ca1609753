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

  node ${COMMAND.join(' ')}

  --flow NAME     only this flow
  --detour NAME   only this detour
  --step N        disturbs this step, counted from 0, or "all" of them, one after the other
  --seed WORD     another choice of the disturbed steps, and of what is done instead of a flow`;

const PROCESSES = 4;

const text = { type: 'string' };
const { values } = parseArgs({
  options: {
    flow: text,
    detour: text,
    step: text,
    // With this seed, the walks also find the faults that led to this check.
    seed: { type: 'string', default: '53' },
    help: { type: 'boolean' },
    /** Which of the processes that share the walks this one is. */
    part: text,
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

/** All names in the table, or the chosen one. */
function namesIn(table, chosenName) {
  const names = Object.keys(table);
  if (!chosenName) return names;
  if (!names.includes(chosenName))
    throw new Error(`There is no "${chosenName}", but: ${names.join(' | ')}`);
  return [chosenName];
}

/** The numbers of the steps that a detour can disturb. */
function stepsFor({ steps }, { givesUp, hasTypos }) {
  const all = [...steps.keys()];
  // The last step makes the change, so the flow can't be given up there.
  if (givesUp) return all.slice(0, -1);
  const withTypos = all.filter((at) => steps[at].typo);
  return hasTypos && withTypos.length ? withTypos : all;
}

const walks = namesIn(flows, values.flow).flatMap((flow) =>
  namesIn(detours, values.detour).flatMap((detour) => {
    const steps = stepsFor(flows[flow], detours[detour]);
    const disturbed = step
      ? steps.filter((at) => step === 'all' || at === Number(step))
      : [pick(steps, flow, detour)];
    return disturbed.map((at) => ({ flow, detour, at }));
  }),
);

/** What a shopper may do instead of a flow: something that changes other data. */
const othersThan = (flow) =>
  Object.values(flows).filter(
    (each) =>
      each.read !== flow.read &&
      Boolean(each.isForGuests) === Boolean(flow.isForGuests) &&
      !each.isNeverInstead,
  );

async function check({ flow, detour, at }) {
  const { path, faults } = await walk({
    flow: flows[flow],
    step: flows[flow].steps[at],
    detour: detours[detour],
    otherFlow: pick(othersThan(flows[flow]), flow, detour),
  }).catch(({ stack }) => ({ path: [], faults: [stack] }));
  if (!faults.length) return;
  process.exitCode = 1;
  console.log(`✗ ${flow}, ${detour}
  ${path.join(' > ')}
  ${faults.join('\n  ')}
  To repeat it: node ${COMMAND.join(' ')} --flow "${flow}" --detour "${detour}" --step ${at} --seed ${seed}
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
  process.stdout.write(results.map(({ output }) => output).join(''));
  const hasFault = results.some(({ code }) => code !== 0);
  console.log(`${walks.length} walks, ${hasFault ? 'with the faults above' : 'no faults'}`);
  process.exitCode = Number(hasFault || !walks.length);
}

if (values.help) console.log(USAGE);
else if (part)
  for (const each of walks.filter((_, index) => index % PROCESSES === Number(part)))
    await check(each);
else await checkAll();
