import { line, oval } from '../../backend/pictures/shapes';
import { blue, green, red, yellow } from './palette';

const eyesAndMouth = (rating: number) => {
  const bend = (rating - 3) * 9;
  return (
    oval(42, 50, 6, 7, blue) +
    oval(78, 50, 6, 7, blue) +
    line(`M38 ${80 - bend / 2}q22 ${bend * 1.6} 44 0`, blue, 6)
  );
};

/** Faces for a rating from 1 to 5. */
export const face = (rating: number) => {
  const fill = [red, '#EE8A5A', yellow, '#A9C77B', green][rating - 1] ?? yellow;
  return oval(60, 60, 54, 54, fill) + eyesAndMouth(rating);
};

/** The same without a fill: the app draws its lines in any colour. */
export const plainFace = (rating: number) =>
  line('M9 60a51 51 0 1 0 102 0a51 51 0 1 0-102 0', blue, 6) + eyesAndMouth(rating);
