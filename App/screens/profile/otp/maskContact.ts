/** Stars for all but the last characters: "*********001". */
export const maskContact = (contact = '', shownCount: number): string =>
  '*'.repeat(Math.max(0, contact.length - shownCount)) + contact.slice(-shownCount);
