/** The file that a page begins with: each version has its own. */
const startOf = (text = '') => /\/index-\w+\.js/.exec(text)?.[0];

/** Opens the page anew where that brings another version: the shop may have dropped the files of this one. */
export async function openNewestVersion() {
  const own = document.querySelector<HTMLScriptElement>('script[src*="/index-"]')?.src;
  const page = await fetch('/', { cache: 'no-cache' })
    .then((answer) => answer.text())
    .catch(() => '');
  const newest = startOf(page);
  if (newest && newest !== startOf(own)) location.reload();
}
