import { readdirSync, readFileSync } from 'node:fs';

/**
 * Some code is there only for other code that builds add: all of `external/`, and what a comment
 * calls "Offered". The app itself uses none of it, but everything else: so a reader knows what
 * shoppers see.
 */
const read = (file) => readFileSync(`App/${file}`, 'utf8');
const files = readdirSync('App', { recursive: true }).filter(
  (name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name) && name !== 'components/index.ts',
);
const isExternal = (file) => /\/external\/(?!index)/.test(file);
const own = files.filter((file) => !isExternal(file));
const textOf = (some) => some.map(read).join('\n');
const screens = textOf(own.filter((file) => !/^(config|sagas|store)/.test(file)));

const mentions = (text, word) => new RegExp(`\\b${word}\\b`).test(text);
const faults = [];
function compare(what, isOffered, isUsed) {
  if (isOffered && isUsed) faults.push(`${what} is used: it is more than offered`);
  if (!isOffered && !isUsed)
    faults.push(`${what}: let a screen use it, move it to external/, or say that it is offered`);
}

for (const file of own)
  if (/@\/\w+\/external|\/external\/\w/.test(read(file)))
    faults.push(`${file} imports what is only for other code`);

const REQUESTS = /\b(?:baseListen|serveChange)\(\s*(\[[^\]]*\]|\w+Actions\.\w+)/g;
const NAMES = /(?<=Actions\.)\w+/g;
/** The store and the sagas begin requests as well, after the answers to others. */
const sent = textOf(own).replace(REQUESTS, '').match(NAMES).join();
/** Where the screens import a record's actions, or read the record. */
const uses = screens.match(/'@\/store\/\w+|Selector\(\s*\(\{[^)]*|state(\(\))?\.\w+/gi).join();

for (const file of files) {
  const text = read(file);
  for (const [, on] of text.matchAll(REQUESTS))
    compare(on, isExternal(file), mentions(sent, `(${on.match(NAMES).join('|')})`));

  const start = `sagas/${isExternal(file) ? 'external/index' : 'rootSaga'}.ts`;
  for (const [, name] of text.matchAll(/^export const (\w+Watchers)\b/gm))
    if (!read(start).includes(`...${name}`)) faults.push(`${name}: let ${start} start them`);

  if (!/ = storeRecord\(|^export default function/m.test(text)) continue;
  const name = file.replace(/.*\/|(\.web)?\.tsx?$/g, '');
  const isUsed = file.startsWith('store/') ? mentions(uses, name) : screens.includes(`/${name}'`);
  compare(file, isExternal(file) || text.includes('* Offered'), isUsed);
}

const settings = read('config/AppConfig.ts');
const readers = textOf(files.filter((file) => read(file).includes("/AppConfig'")));
for (const { 1: key, index } of settings.matchAll(/^ {2}(\w+)[:,]/gm))
  compare(key, index > settings.indexOf('// Offered'), mentions(readers, key));

if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
