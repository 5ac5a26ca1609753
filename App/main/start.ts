/** On a phone the native shell draws the registered component by itself. */
export const start = (askForContent: () => void) => askForContent();
