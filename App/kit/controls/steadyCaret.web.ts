/**
 * A field may show something else than was typed. Browsers then move the caret to the end; here it
 * stays before the same letters, as on phones.
 */
export function steadyCaret() {
  document.addEventListener(
    'input',
    ({ target: field }) => {
      if (!(field instanceof HTMLInputElement) || field.selectionEnd === null) return;
      const typed = field.value;
      const behind = typed.length - field.selectionEnd;
      const restore = () => {
        if (!behind || field.value === typed) return;
        const place = Math.max(0, field.value.length - behind);
        field.setSelectionRange(place, place);
      };
      // The app's own handlers come in between.
      document.addEventListener('input', restore, { once: true });
    },
    true,
  );
}
