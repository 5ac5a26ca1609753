import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { writeAnimations } from './animations';
import type { Picture } from './frames';
import { pictures } from './pictures';

const folder = path.resolve('App/assets/images');

// Texts use the app's own fonts, whatever fonts are installed.
process.env.FONTCONFIG_FILE = path.resolve('scripts/pictures/fonts.conf');

async function draw([name, { width, height, pixels, content }]: [string, Picture]) {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${pixels}" height="${Math.round((pixels * height) / width)}">${content}</svg>`;
  const picture = sharp(Buffer.from(drawing));
  const encoded = {
    '.png': () => picture.png({ palette: true, compressionLevel: 9 }),
    '.jpg': () => picture.jpeg({ quality: 84, mozjpeg: true }),
    '.webp': () => picture.webp({ quality: 82, alphaQuality: 90, effort: 6 }),
  }[path.extname(name)];
  if (!encoded) throw new Error(`${name}: no such kind of picture`);
  const file = path.join(folder, name);
  await mkdir(path.dirname(file), { recursive: true });
  await writeFile(file, await encoded().toBuffer());
}

/** Draws everything, or only the pictures whose paths contain one of the given words. */
async function run(wanted: string[]) {
  const chosen = Object.entries(pictures).filter(
    ([name]) => !wanted.length || wanted.some((word) => name.includes(word)),
  );
  await Promise.all(chosen.map(draw));
  if (!wanted.length) await writeAnimations();
  console.log(`${chosen.length} pictures drawn`);
}

run(process.argv.slice(2));
