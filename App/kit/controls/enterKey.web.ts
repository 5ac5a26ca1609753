/** Marks the button that the Enter key presses at the end of a form. */
export const mainButton = { dataSet: { main: true } };

const FIELD = 'input:not([type=checkbox], [type=radio], [type=file], [readonly]), textarea';
const MAIN = '[data-main]';

/** The next field or main button; in a filter only the button, since its fields may stay empty. */
function nextOf(field: Element) {
  const selector = field.closest('[role=search]') ? MAIN : `${FIELD}, ${MAIN}`;
  return [...document.querySelectorAll<HTMLElement>(selector)].find(
    (control) =>
      field.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING &&
      control.closest('dialog') === field.closest('dialog') &&
      getComputedStyle(control).visibility === 'visible',
  );
}

/** Enter doesn't move on from a search field, nor from one between buttons, such as a quantity. */
const keepsFocus = (field: HTMLInputElement) =>
  field.enterKeyHint === 'search' || Boolean(field.closest('[role=group]'));

function advanceFrom(field: HTMLInputElement) {
  const next = nextOf(field);
  if (next?.matches(MAIN)) next.click();
  else next?.focus();
}

/** Enter goes from field to field, then presses the button below, as in a browser's own forms. */
export function followEnterKey() {
  document.addEventListener(
    'keydown',
    (event) => {
      const { key, isComposing, target } = event;
      if (key !== 'Enter' || isComposing || !(target instanceof HTMLInputElement)) return;
      // On a phone the key closes the keyboard.
      if (keepsFocus(target) || matchMedia('(pointer: coarse)').matches) return;
      // The field's own handler runs first.
      setTimeout(() => event.defaultPrevented || advanceFrom(target));
    },
    true,
  );
}
