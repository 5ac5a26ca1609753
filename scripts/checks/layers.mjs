import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';

/** The folders of App/ from the ground up: each imports only from those before it. */
const APP = [
  'assets',
  'types',
  'basics',
  'config',
  'platform',
  'theme',
  'http',
  'kit',
  'shop',
  'store',
  'sagas',
  'navigation',
  'components',
  'screens',
  'main',
];

/** The same for the folders and files of backend/. */
const BACKEND = [
  'time',
  'password',
  'qrCode',
  'stored',
  'pictures',
  'catalogue',
  'lists',
  'samples',
  'state',
  'answer',
  'photos',
  'areas',
  'control',
  'search',
  'pages',
  'picture',
  'routes',
  'app',
  'connect',
  'shop',
  'devServer',
  'serve',
];

const faults = [];

function fault(root, floors, file, target) {
  const [floor, feature] = file.replace(/\.tsx?$/, '').split('/');
  const [other, otherFeature] = target.split('/');
  if (!floors.includes(floor)) return `${floor} has no place in scripts/checks/layers.mjs`;
  if (root === 'App' && floor === 'screens' && other === floor && feature !== otherFeature)
    return 'what two features share lies in components/';
  return floors.indexOf(other) > floors.indexOf(floor) ? `${floor} lies below ${other}` : null;
}

function check(root, floors) {
  for (const name of readdirSync(root, { recursive: true })) {
    if (name === 'index.ts' || !/\.tsx?$/.test(name) || /\.test\.tsx?$/.test(name)) continue;
    const text = readFileSync(join(root, name), 'utf8');
    for (const [, path] of text.matchAll(
      /(?:from|import|import\(|require\()\s*'((?:@|\.\.?)(?:\/[^']+)?)'/g,
    )) {
      if (root !== 'App' && path.startsWith('@/')) continue;
      const target = path.startsWith('@/') ? path.slice(2) : join(dirname(name), path);
      const why = fault(root, floors, name, target);
      if (why) faults.push(`${root}/${name} imports ${target}: ${why}`);
    }
    const own = /import \{[^}]*\bRefreshControl\b[^}]*\} from 'react-native'/.test(text);
    if (own) faults.push(`${root}/${name}: React Native's RefreshControl does nothing in browsers`);
    const hidden = name.endsWith('.web.tsx') && name.replace('.web.tsx', '.ts');
    if (hidden && existsSync(join(root, hidden)))
      faults.push(`${root}/${hidden}: browsers take this one, until it ends in .tsx too`);
  }
}

check('App', APP);
check('backend', BACKEND);
if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
