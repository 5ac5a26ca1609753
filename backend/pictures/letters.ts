import { readFileSync } from 'node:fs';

const face = (name: string, weights: string) => {
  const font = readFileSync(`App/assets/fonts/${name}.ttf`, 'base64');
  return `@font-face{font-family:'Plus Jakarta Sans';font-weight:${weights};src:url(data:font/ttf;base64,${font})}`;
};

let style: string | undefined;

/** Embeds the app's fonts in a drawing with words: a picture can't load them from outside. */
export function withLetters(content: string): string {
  if (!content.includes('<text')) return content;
  style ??= `<style>${face('medium', '100 500')}${face('bold', '600 900')}</style>`;
  return style + content;
}
