/** Stars for all but the last characters: "*********001". */
export const hidden = (contact = '', shown: number): string =>
  '*'.repeat(Math.max(0, contact.length - shown)) + contact.slice(-shown);
