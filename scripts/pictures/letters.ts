import { line } from '../../backend/pictures/shapes';

/** The letters of the wordmark, drawn as lines. They reach from y 0 to the baseline at y 60. */
const glyphs: Record<string, { width: number; d: string }> = {
  D: { width: 50, d: 'M6 4v56h12a28 28 0 0 0 0-56z' },
  o: { width: 44, d: 'M5 42a17 18 0 1 0 34 0a17 18 0 1 0-34 0' },
  m: { width: 62, d: 'M6 60V26M6 40a12 13 0 0 1 24 0v20M30 40a12 13 0 0 1 24 0v20' },
  v: { width: 42, d: 'M4 26l16 34 16-34' },
  e: { width: 44, d: 'M5 42h33a16.5 18 0 1 0-6 13' },
  l: { width: 18, d: 'M7 2v58' },
  a: { width: 46, d: 'M38 42a16.5 18 0 1 0-33 0a16.5 18 0 1 0 33 0M38 26v34' },
};

/** "Domvela", with a roof over its first letter: 332 wide, 72 high. */
export function wordmark(color: string, accent: string): string {
  let x = 6;
  const letters = [...'Domvela'].map((letter) => {
    const glyph = glyphs[letter] ?? { width: 0, d: '' };
    const placed = `<g transform="translate(${x} 5.5)">${line(glyph.d, color, 9)}</g>`;
    x += glyph.width + 3;
    return placed;
  });
  return letters.join('') + line('M22 43.5l10-9 10 9', accent, 6);
}

/** The brand's first letter with a roof in it, on a field of 1024. */
export function brandLetter(color: string, accent: string) {
  return (
    line('M300 776V312h150a232 232 0 0 1 0 464z', color, 92) +
    line('M400 586l92-80 92 80', accent, 54)
  );
}
