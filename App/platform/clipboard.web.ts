/** Behind an open dialog nothing can be selected. */
const inFront = () => [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;

/**
 * Pages without https, in another site's frame or in another app's window may not use the
 * clipboard, but they can copy what is selected.
 */
function copySelected(text: string): boolean {
  const place = document.createElement('pre');
  place.textContent = text;
  // Transparent, because hidden text can't be selected.
  place.style.cssText =
    'all: unset; position: fixed; opacity: 0; -webkit-user-select: text; user-select: text';
  inFront().append(place);
  getSelection()?.selectAllChildren(place);
  const isCopied = document.execCommand('copy');
  place.remove();
  return isCopied;
}

/** Safari copies only while it answers the tap, so nothing may be waited for before this. */
export const copyText = async (text: string): Promise<boolean> => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelected(text);
  }
};
