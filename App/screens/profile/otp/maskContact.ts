/** Stars for all but the last characters: "*********001". */
export const maskContact = (contact = '', shown: number): string =>
  '*'.repeat(Math.max(0, contact.length - shown)) + contact.slice(-shown);
