import { useState } from 'react';

type Text = string | null | undefined;

/**
 * The error text that was set last, until its record clears it. Errors from before the form opened,
 * such as a wrong password, don't count, except the one at `firstIndex`.
 */
export function useNewestError(texts: Text[], firstIndex: number): string | null {
  const [lastState, setLastState] = useState({ texts, shownIndex: firstIndex });
  const changedIndex = texts.findLastIndex(
    (text, index) => text && text !== lastState.texts[index],
  );
  const hasChanged = texts.some((text, index) => text !== lastState.texts[index]);
  const shownIndex = changedIndex >= 0 ? changedIndex : lastState.shownIndex;
  if (hasChanged) setLastState({ texts, shownIndex });
  return texts[shownIndex] || null;
}
