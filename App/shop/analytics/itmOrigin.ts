/** The entry point where the shopper's journey began; the first one counts until a reset. */
let origin = '';

export const getItmOrigin = () => origin;

export function setItmOrigin(source: string) {
  origin ||= source;
}

export function resetItmOrigin() {
  origin = '';
}
