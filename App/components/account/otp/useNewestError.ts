import { useState } from 'react';

type Text = string | null | undefined;

/**
 * Of several records' error texts, the one that was set last, until its own record clears it. What
 * was wrong before, such as a mistyped password, doesn't count; `first` does.
 */
export function useNewestError(texts: Text[], first: number): string | null {
  const [seen, setSeen] = useState({ texts, shown: first });
  const changed = texts.findLastIndex((text, index) => text && text !== seen.texts[index]);
  const isNew = texts.some((text, index) => text !== seen.texts[index]);
  const shown = changed >= 0 ? changed : seen.shown;
  if (isNew) setSeen({ texts, shown });
  return texts[shown] || null;
}
