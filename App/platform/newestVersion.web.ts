/** The file that a page begins with: each version has its own. */
const startOf = (text = '') => /\/index-\w+\.js/.exec(text)?.[0];

/** The shop may have replaced the files of a page that is still open. */
export const newestVersion = {
  /** Whether a reload would bring another version. */
  async isAnother() {
    const own = document.querySelector<HTMLScriptElement>('script[src*="/index-"]')?.src;
    const page = await fetch(location.href, { cache: 'no-cache', headers: { accept: 'text/html' } })
      .then((answer) => answer.text())
      .catch(() => '');
    const newest = startOf(page);
    return Boolean(newest) && newest !== startOf(own);
  },
  open: () => location.reload(),
};
