import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';

/** What the files of each folder of App/ may import besides their own folder, `types` and `assets`. */
const BELOW = {
  types: [],
  config: ['platform'],
  theme: [],
  platform: ['config', 'library'],
  library: ['config', 'platform', 'theme'],
  store: ['config', 'library', 'platform', 'sagas'],
  sagas: ['config', 'library', 'platform', 'store'],
  components: ['config', 'theme', 'library', 'platform', 'store', 'navigation'],
  navigation: ['config', 'theme', 'library', 'platform', 'store', 'components', 'screens'],
  screens: ['config', 'theme', 'library', 'platform', 'store', 'components', 'navigation'],
};

/** Building blocks that know nothing of the shop. */
const KIT = 'components/kit/';
const BELOW_KIT = ['theme', 'library', 'platform'];

/** The sample device speaks for the phone around the whole app. */
const EXEMPT = ['platform/sampleDevice.ts'];

function fault(file, target) {
  const [layer, feature] = file.split('/');
  const [other, otherFeature] = target.split('/');
  if (!BELOW[layer] || ['types', 'assets'].includes(other) || EXEMPT.includes(file)) return null;
  if (layer === other) {
    if (layer === 'screens' && feature !== otherFeature)
      return 'what two features share lies in components/';
    return file.startsWith(KIT) && !target.startsWith(KIT) ? 'the kit knows no shop' : null;
  }
  const below = file.startsWith(KIT) ? BELOW_KIT : BELOW[layer];
  return below.includes(other) ? null : `${layer}/ lies below ${other}/`;
}

const faults = [];
for (const name of readdirSync('App', { recursive: true })) {
  if (!/\.tsx?$/.test(name) || /\.test\.tsx?$/.test(name)) continue;
  const text = readFileSync(join('App', name), 'utf8');
  for (const [, path] of text.matchAll(
    /(?:from|import|import\(|require\()\s*'([@.]\.?\/[^']+)'/g,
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
