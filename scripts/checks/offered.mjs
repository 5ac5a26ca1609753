import { readdirSync, readFileSync } from 'node:fs';

/**
 * Some code is there only for other code that builds add. It has to be marked as "offered", and no
 * code that the app itself uses may be marked: so a reader knows what shoppers see.
 */
const read = (file) => readFileSync(`App/${file}`, 'utf8');
const files = readdirSync('App', { recursive: true }).filter(
  (name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name) && name !== 'components/index.ts',
);
const textOf = (folders) =>
  files
    .filter((name) => folders.test(name))
    .map(read)
    .join('\n');
const screens = textOf(/^(?!config|sagas|store)/);
const sagas = textOf(/^sagas/);

const mentions = (text, word) => new RegExp(`\\b${word}\\b`).test(text);
const faults = [];
function compare(what, isOffered, isUsed) {
  if (isOffered && isUsed) faults.push(`${what} is used: it is more than offered`);
  if (!isOffered && !isUsed) faults.push(`${what}: let a screen use it, or say that it is offered`);
}

const REQUESTS =
  /\b(baseListen|serveChange|dispatchedExternally)\(\s*(\[[^\]]*\]|\w+Actions\.\w+)/g;
/** The store and the sagas begin requests as well, after the answers to others. */
const senders = screens + textOf(/^store/) + sagas.replace(REQUESTS, '');
for (const [, by, on] of sagas.matchAll(REQUESTS)) {
  const actions = [...on.matchAll(/Actions\.(\w+)/g)].map(([, name]) => name);
  const isUsed = actions.some((name) => mentions(senders, `\\w+Actions\\.${name}`));
  compare(actions.join(', '), by === 'dispatchedExternally', isUsed);
}

const started = read('sagas/rootSaga.ts');
for (const [, name] of sagas.matchAll(/^export const (\w+Watchers)\b/gm))
  if (!started.includes(`...${name}`)) faults.push(`${name}: let sagas/rootSaga.ts start them`);

for (const file of files) {
  const text = read(file);
  if (!/ = storeRecord\(|^export default function/m.test(text)) continue;
  const path = file.replace(/(\.web)?\.tsx?$/, '');
  const address = path.startsWith('store/') ? `@/${path}'` : `/${path.split('/').at(-1)}'`;
  compare(file, text.includes('* Offered'), screens.includes(address));
}

const [used, offered] = read('config/AppConfig.ts').split('// Offered');
const readers = files
  .map(read)
  .filter((text) => text.includes("/AppConfig'"))
  .join('\n');
for (const [, key] of used.matchAll(/^ {2}(\w+)[:,]/gm))
  compare(key, false, mentions(readers, key));
for (const [, key] of offered.matchAll(/^ {2}(\w+)[:,]/gm))
  compare(key, true, mentions(readers, key));

if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
