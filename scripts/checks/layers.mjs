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

function faultOf(root, layers, file, target) {
  const [layer, feature] = file.replace(/\.tsx?$/, '').split('/');
  const [targetLayer, targetFeature] = target.split('/');
  if (!layers.includes(layer)) return `add ${layer} to the list in scripts/checks/layers.mjs`;
  if (root === 'App' && layer === 'screens' && targetLayer === layer && feature !== targetFeature)
    return 'move what two features use to components/';
  return layers.indexOf(targetLayer) > layers.indexOf(layer)
    ? `${layer} may not import from ${targetLayer}, which comes later in scripts/checks/layers.mjs`
    : null;
}

function check(root, layers) {
  for (const name of readdirSync(root, { recursive: true })) {
    if (name === 'index.ts' || !/\.tsx?$/.test(name) || /\.test\.tsx?$/.test(name)) continue;
    const text = readFileSync(join(root, name), 'utf8');
    for (const [, path] of text.matchAll(
      /(?:from|import|import\(|require\()\s*'((?:@|\.\.?)(?:\/[^']+)?)'/g,
    )) {
      if (root !== 'App' && path.startsWith('@/')) continue;
      const target = path.startsWith('@/') ? path.slice(2) : join(dirname(name), path);
      const reason = faultOf(root, layers, name, target);
      if (reason) faults.push(`${root}/${name} imports ${target}: ${reason}`);
    }
    const importsOriginal = /import \{[^}]*\bRefreshControl\b[^}]*\} from 'react-native'/.test(
      text,
    );
    if (importsOriginal)
      faults.push(
        `${root}/${name}: use kit/list/RefreshControl; React Native's does nothing in browsers`,
      );
    const phoneFile = name.endsWith('.web.tsx') && name.replace('.web.tsx', '.ts');
    if (phoneFile && existsSync(join(root, phoneFile)))
      faults.push(
        `${root}/${phoneFile}: rename it to .tsx; browsers load it instead of its .web.tsx`,
      );
  }
}

check('App', APP);
check('backend', BACKEND);
if (faults.length) console.log(faults.join('\n'));
process.exit(faults.length ? 1 : 0);
