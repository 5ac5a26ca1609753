import { join } from 'node:path';
import { buildOnce, filesIn } from './buildOnce.mjs';

/**
 * The folder of the release for the stores and the web server, without minifying and bytecode, so
 * that errors are readable.
 */
export const releaseVersion = () =>
  buildOnce({
    kind: 'release',
    systems: ['android', 'ios', 'web'],
    options: ['--no-minify', '--no-bytecode'],
    maxBuilds: 2,
  });

/** The file with the whole script for 'android' or 'ios'. */
export async function phoneScript(system) {
  const files = filesIn(join(await releaseVersion(), '_expo/static/js', system));
  const script = files.find((file) => file.endsWith('.js'));
  if (!script) throw new Error(`There is no script bundle for ${system}`);
  return script;
}
