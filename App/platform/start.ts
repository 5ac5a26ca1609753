/** On a phone the native shell starts the registered component. */
export function start() {}
