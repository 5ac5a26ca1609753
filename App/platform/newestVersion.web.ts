/** The file that a page begins with: each version has its own. */
const startOf = (text = '') => /\/index-\w+\.js/.exec(text)?.[0];

/** In milliseconds; the shopper is waiting for the answer. */
const LONGEST_WAIT = 5000;

/** The shop may have replaced the files of a page that is still open. */
export const newestVersion = {
  /** Whether a reload would load another version. */
  async isAnother() {
    const ownScript = document.querySelector<HTMLScriptElement>('script[src*="/index-"]')?.src;
    const timeout = new AbortController();
    setTimeout(() => timeout.abort(), LONGEST_WAIT);
    const page = await fetch(location.href, {
      headers: { accept: 'text/html' },
      cache: 'no-cache',
      signal: timeout.signal,
    })
      .then((answer) => answer.text())
      .catch(() => '');
    const newestScript = startOf(page);
    return Boolean(newestScript) && newestScript !== startOf(ownScript);
  },
  open: () => location.reload(),
};
