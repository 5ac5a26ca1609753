/** In React Native, lengths without a unit are points. */
export const points = (length) => (typeof length === 'number' ? `${length}px` : length);

/** The text of an element's `style`, without the styles that have no value. */
export const css = (styles) =>
  Object.entries(styles)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}:${value}`)
    .join(';');

export const escaped = (text) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
