import { execFileSync } from 'node:child_process';
import { writeFile } from 'node:fs/promises';
import path from 'node:path';

const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const camelCase = (text: string) => {
  const [first = '', ...rest] = text.split(/[^A-Za-z0-9]+/);
  const start = /[a-z]/.test(first)
    ? first.charAt(0).toLowerCase() + first.slice(1)
    : first.toLowerCase();
  return start + rest.map(capital).join('');
};

/** Launchers and the splash screen are named in app.json, not by screens. */
const forTheShells = ['app-icon.png', 'adaptive-icon.png', 'splash.png'];

/** Writes one module for each folder of pictures, and one that names them all. */
export async function writeIndex(folder: string, names: string[]) {
  const groups = new Map<string, string[]>();
  for (const name of names.filter((each) => !forTheShells.includes(each)).sort()) {
    const group = path.posix.dirname(name);
    groups.set(group, [...(groups.get(group) ?? []), path.posix.basename(name)]);
  }

  const nameOf = (group: string) => (group === '.' ? 'common' : camelCase(group));
  const fileOf = (group: string) => (group === '.' ? 'common' : `${group}/index`);
  for (const [group, files] of groups) {
    const lines = files.map(
      (file) =>
        `  ${camelCase(path.parse(file).name)}: require('./${file}') as ImageRequireSource,`,
    );
    await writeFile(
      path.join(folder, `${fileOf(group)}.ts`),
      `import type { ImageRequireSource } from 'react-native';\n\nexport const ${nameOf(group)} = {\n${lines.join('\n')}\n};\n`,
    );
  }

  const modules = [...groups.keys()].map((group) => ({
    name: nameOf(group),
    from: group === '.' ? './common' : `./${group}`,
  }));
  await writeFile(
    path.join(folder, 'index.ts'),
    `${modules.map(({ name, from }) => `import { ${name} } from '${from}';`).join('\n')}\n\n/** All groups; a screen imports only its own. */\nexport const pictures = {\n${modules.map(({ name }) => `  ${name},`).join('\n')}\n};\n`,
  );
  execFileSync('npx', ['biome', 'check', '--write', folder]);
}
