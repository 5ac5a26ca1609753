import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { writeAnimations } from './animations';
import { type Picture, pictures } from './pictures';

const folder = path.resolve('App/assets/images');

async function draw([name, { width, height, pixels, content }]: [string, Picture]) {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${pixels}" height="${Math.round((pixels * height) / width)}">${content}</svg>`;
  const picture = sharp(Buffer.from(drawing));
  const encoded = name.endsWith('.png')
    ? picture.png({ palette: true, compressionLevel: 9 })
    : picture.webp({ quality: 82, alphaQuality: 90, effort: 6 });
  const file = path.join(folder, name);
  await mkdir(path.dirname(file), { recursive: true });
  await writeFile(file, await encoded.toBuffer());
}

Promise.all([writeAnimations(), ...Object.entries(pictures).map(draw)]).then((drawn) => {
  console.log(`${drawn.length - 1} pictures drawn`);
});
