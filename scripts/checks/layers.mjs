import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';

/** The folders of App/ from the ground up: each imports only from those before it. */
const FLOORS = [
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

function fault(file, target) {
  const [floor, feature] = file.split('/');
  const [other, otherFeature] = target.split('/');
  if (!FLOORS.includes(floor)) return `${floor}/ has no place in scripts/checks/layers.mjs`;
  if (floor === 'screens' && other === floor && feature !== otherFeature)
    return 'what two features share lies in components/';
  return FLOORS.indexOf(other) > FLOORS.indexOf(floor) ? `${floor}/ lies below ${other}/` : null;
}

const faults = [];
for (const name of readdirSync('App', { recursive: true })) {
  if (name === 'index.ts' || !/\.tsx?$/.test(name) || /\.test\.tsx?$/.test(name)) continue;
  const text = readFileSync(join('App', name), 'utf8');
  for (const [, path] of text.matchAll(
    /(?:from|import|import\(|require\()\s*'((?:@|\.\.?)(?:\/[^']+)?)'/g,
  )) {
    const target = path.startsWith('@/') ? path.slice(2) : join(dirname(name), path);
    const why = fault(name, target);
    if (why) faults.push(`App/${name} imports ${target}: ${why}`);
  }
  const own = /import \{[^}]*\bRefreshControl\b[^}]*\} from 'react-native'/.test(text);
  if (own) faults.push(`App/${name}: React Native's RefreshControl does nothing in browsers`);
}
if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
