/** Each part of a store's name on a line of its own. */
export const linesOfName = (name = ''): string => name.replace(/, ?/g, ', \n');
