import { readdirSync, readFileSync } from 'node:fs';

/**
 * Builds may add code to the app. What only that code uses is in `external/`, or below a comment
 * that begins with "Offered". This check finds such code that the app uses itself, and unused code
 * in other places: so readers know which code shoppers get to see.
 */
const read = (file) => readFileSync(`App/${file}`, 'utf8');
const files = readdirSync('App', { recursive: true }).filter(
  (name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name) && name !== 'components/index.ts',
);
const isExternal = (file) => /\/external\/(?!index)/.test(file);
const appFiles = files.filter((file) => !isExternal(file));
const textOf = (fileNames) => fileNames.map(read).join('\n');
const screens = textOf(appFiles.filter((file) => !/^(config|sagas|store)/.test(file)));

const mentions = (text, word) => new RegExp(`\\b${word}\\b`).test(text);
const faults = [];
function compare(what, isOffered, isUsed) {
  if (isOffered && isUsed)
    faults.push(
      `${what}: the app uses this; move it out of external/, or away from the comment "Offered"`,
    );
  if (!isOffered && !isUsed)
    faults.push(
      `${what}: the app doesn't use this; delete it, move it to external/ or below a comment "Offered"`,
    );
}

/** Checks the entries of a table: the offered ones are the last, below one comment. */
function checkEntries(file, entry, users) {
  const text = read(file);
  const mark = text.indexOf('// Offered');
  for (const { 1: name, index } of text.matchAll(entry))
    compare(`${file}: ${name}`, mark >= 0 && index > mark, mentions(users, name));
}

for (const file of appFiles)
  if (/@\/\w+\/external|\/external\/\w/.test(read(file)))
    faults.push(`${file} imports from external/, which is only for code that builds add`);

const appText = textOf(appFiles);
const REQUESTS = /\b(?:baseListen|serveChange)\(\s*(\[[^\]]*\]|\w+Actions\.\w+)/g;
const NAMES = /(?<=Actions\.)\w+/g;
/** The actions that the app dispatches. The store and the sagas do so too, after other answers. */
const dispatchedActions = appText.replace(REQUESTS, '').match(NAMES).join();
/** The places where screens import the actions of a record, or read the record. */
const recordUses = screens
  .match(/'@\/store\/\w+|Selector\(\s*\(\{[^)]*|state(\(\))?\.\w+/gi)
  .join();

for (const file of files) {
  const text = read(file);
  for (const [, actions] of text.matchAll(REQUESTS))
    compare(
      actions,
      isExternal(file),
      mentions(dispatchedActions, `(${actions.match(NAMES).join('|')})`),
    );

  const starter = `sagas/${isExternal(file) ? 'external/index' : 'rootSaga'}.ts`;
  for (const [, name] of text.matchAll(/^export const (\w+Watchers)\b/gm))
    if (!read(starter).includes(`...${name}`))
      faults.push(`${name}: add them to ${starter}, which starts them`);

  if (!/ = storeRecord\(|^export default function/m.test(text)) continue;
  const name = file.replace(/.*\/|(\.web)?\.tsx?$/g, '');
  const isUsed = file.startsWith('store/')
    ? mentions(recordUses, name)
    : screens.includes(`/${name}'`);
  compare(file, isExternal(file) || text.includes('* Offered'), isUsed);
}

const usedActions = appText.match(NAMES).join();
const senders = textOf(appFiles.filter((file) => !file.startsWith('shop/requests/')));
const configReaders = textOf(files.filter((file) => read(file).includes("/AppConfig'")));
for (const file of appFiles) {
  if (file.startsWith('store/')) checkEntries(file, /^ +(\w+): define\(/gm, usedActions);
  if (file.startsWith('shop/requests/'))
    checkEntries(file, /^ {2}(\w+): (?:get|post)\(/gm, senders);
}
checkEntries('config/AppConfig.ts', /^ {2}(\w+)[:,]/gm, configReaders);

if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
