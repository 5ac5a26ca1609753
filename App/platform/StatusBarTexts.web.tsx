/** A browser's own bar suits its page by itself. */
export default function StatusBarTexts(_props: { color: 'light' | 'dark' }) {
  return null;
}
