/**
 * When the app changes what was typed into a field, browsers move the caret to the end. This keeps
 * it between the same letters, as phones do.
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
        const caret = isBackspace ? selectionEnd : Math.max(0, field.value.length - lengthBehind);
        field.setSelectionRange(caret, caret);
      };
      // Runs after the app's own handlers, which may change the text.
      document.addEventListener('input', restore, { once: true });
    },
    true,
  );
}
