/**
 * A field may show something else than was typed. Browsers then move the caret to the end; here it
 * stays between the same letters, as on phones.
 */
export function steadyCaret() {
  document.addEventListener(
    'input',
    (event) => {
      const { target: field } = event;
      if (!(field instanceof HTMLInputElement) || field.selectionEnd === null) return;
      const { value: typed, selectionEnd } = field;
      const behind = typed.length - selectionEnd;
      // The app gives back a blank between groups of digits: the next Backspace passes it.
      const isBackspace = event instanceof InputEvent && event.inputType.endsWith('Backward');
      const restore = () => {
        if (!behind || field.value === typed) return;
        const place = isBackspace ? selectionEnd : Math.max(0, field.value.length - behind);
        field.setSelectionRange(place, place);
      };
      // The app's own handlers come in between.
      document.addEventListener('input', restore, { once: true });
    },
    true,
  );
}
