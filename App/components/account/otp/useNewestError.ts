import { useState } from 'react';

type Text = string | null | undefined;

/**
 * The error text that was set last, until its record clears it. Errors from before the form opened,
 * such as a wrong password, don't count, except the one at the index `first`.
 */
export function useNewestError(texts: Text[], first: number): string | null {
  const [seen, setSeen] = useState({ texts, shown: first });
  const changedIndex = texts.findLastIndex((text, index) => text && text !== seen.texts[index]);
  const hasChanged = texts.some((text, index) => text !== seen.texts[index]);
  const shown = changedIndex >= 0 ? changedIndex : seen.shown;
  if (hasChanged) setSeen({ texts, shown });
  return texts[shown] || null;
}
