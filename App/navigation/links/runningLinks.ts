/** On a phone the navigation container itself follows the links that are opened while it runs. */
export function followRunningLinks() {}
