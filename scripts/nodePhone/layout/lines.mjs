import { LineBreaker } from 'linebreak';
import { heightsOf, widthOf } from './fonts.mjs';

/** A view inside a text counts as one letter. */
const VIEW = '\uFFFC';
const ELLIPSIS = '…';

const pieceWidth = ({ run, text }) => (run.view ? run.view.width : widthOf(run.font, text));
const sum = (numbers) => numbers.reduce((all, one) => all + one, 0);

/** A text that consists of several runs: `{ text, font }`, or `{ view: { width, height } }`. */
function joined(runs) {
  let end = 0;
  const parts = runs.map((run) => {
    const text = run.view ? VIEW : run.text;
    end += text.length;
    return { run, text, from: end - text.length, to: end };
  });
  const text = parts.map((part) => part.text).join('');
  /** The parts of the runs between two positions in the text. */
  const pieces = (from, to) =>
    parts
      .filter((part) => part.from < to && part.to > from)
      .map(({ run, text, from: begin }) => ({
        run,
        text: text.slice(Math.max(0, from - begin), to - begin),
      }));
  const width = (from, to) => sum(pieces(from, to).map(pieceWidth));
  /** The end of a line without its trailing blanks. */
  const trimmed = (from, to) => {
    let end = to;
    while (end > from && /[ \n]/.test(text[end - 1])) end -= 1;
    return end;
  };
  return { text, pieces, width, trimmed };
}

/** The beginning and end of each line, for lines of at most this width. */
function breakLines({ text, width, trimmed }, room) {
  const lines = [];
  let from = 0;
  let to = 0;
  let length = 0;
  let isWrapped = false;
  const end = (at) => {
    lines.push([from, at]);
    from = at;
    length = 0;
  };
  const breaker = new LineBreaker(text);
  for (let next = breaker.nextBreak(); next; next = breaker.nextBreak()) {
    const word = width(to, trimmed(to, next.position));
    if (length + word > room && to > from) {
      isWrapped = true;
      end(to);
    }
    if (word > room) {
      // A word that is longer than a line is broken anywhere.
      isWrapped = true;
      for (let at = from + 1; at < next.position; at += 1) if (width(from, at + 1) > room) end(at);
    }
    length += width(Math.max(from, to), next.position);
    to = next.position;
    if (next.required && text[to - 1] === '\n') end(to);
  }
  if (from < text.length || !text || text.endsWith('\n')) end(text.length);
  return { lines, isWrapped };
}

/** The pieces of the last visible line, which ends with an ellipsis. */
function shortened({ text, pieces, width }, from, room) {
  const run = pieces(from, from + 1)[0].run;
  if (!run.font) return pieces(from, from + 1);
  const maxWidth = room - widthOf(run.font, ELLIPSIS);
  let to = from;
  while (to < text.length && text[to] !== '\n' && width(from, to + 1) <= maxWidth) to += 1;
  const shownPieces = pieces(from, to);
  return [
    ...shownPieces,
    { run: shownPieces.at(-1)?.run.font ? shownPieces.at(-1).run : run, text: ELLIPSIS },
  ];
}

/**
 * Breaks a text into lines as Android's StaticLayout and the iPhone's TextKit do. Positions are in
 * points from its upper left corner.
 */
export function setLines(runs, { room = Infinity, maxLines = Infinity, isPadded }) {
  const text = joined(runs);
  // A text that was measured to fit must not break when it is drawn, in spite of rounding.
  const { lines, isWrapped } = breakLines(text, room + 0.02);
  const isCut = lines.length > maxLines;
  const shownLines = lines.slice(0, maxLines);
  let top = 0;
  const set = shownLines.map(([from, to], index) => {
    const isLast = index === shownLines.length - 1;
    const pieces =
      isCut && isLast ? shortened(text, from, room) : text.pieces(from, text.trimmed(from, to));
    const allPieces = text.pieces(from, to);
    // An empty line is as high as one with letters.
    const heights = (allPieces.length ? allPieces : [{ run: runs.at(-1) }]).map(({ run }) =>
      run.view
        ? { ascent: run.view.height, descent: 0, top: run.view.height, bottom: 0 }
        : heightsOf(run.font, isPadded),
    );
    const above = Math.max(...heights.map((one) => (index ? one.ascent : one.top)));
    const below = Math.max(...heights.map((one) => (isLast && !isCut ? one.bottom : one.descent)));
    let x = 0;
    const placed = pieces.map((piece) => {
      const width = pieceWidth(piece);
      x += width;
      return { ...piece, x: x - width, width };
    });
    const line = { pieces: placed, width: x, baseline: top + above };
    top += above + below;
    return line;
  });
  return {
    text: text.text,
    lines: set,
    /** The position in the text at which each line ends. */
    ends: shownLines.map(([, to]) => to),
    width: Math.max(...set.map((line) => line.width)),
    height: top,
    isWrapped,
    isCut,
  };
}
