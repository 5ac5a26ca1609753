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
      const { value: typedText, selectionEnd } = field;
      const lengthBehind = typedText.length - selectionEnd;
      // When Backspace deletes a blank between digits, the app puts the blank back: the caret has
      // to go before it, or each Backspace would delete the same blank.
      const isBackspace = event instanceof InputEvent && event.inputType.endsWith('Backward');
      const restore = () => {
        if (!lengthBehind || field.value === typedText) return;
        const place = isBackspace ? selectionEnd : Math.max(0, field.value.length - lengthBehind);
        field.setSelectionRange(place, place);
      };
      // Runs after the app's own handlers, which may change the text.
      document.addEventListener('input', restore, { once: true });
    },
    true,
  );
}
