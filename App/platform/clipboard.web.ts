/** For pages without https, and for those that other apps show on older phones: neither may use the clipboard. */
function copyAsByKey(text: string): boolean {
  const put = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', put, { once: true });
  const isCopied = document.execCommand('copy');
  document.removeEventListener('copy', put);
  return isCopied;
}

/** Safari copies only while it answers the tap, so nothing may be waited for before this. */
export const copyText = async (text: string): Promise<boolean> => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyAsByKey(text);
  }
};
