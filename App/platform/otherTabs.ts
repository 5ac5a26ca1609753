/** On a phone, the app has no other tabs. */
export const otherTabs = {
  isOver: () => false,
  startAnew() {},
  onStorageChange: (_key: string, _listener: () => void) => () => {},
  tellChanges(_tags: string[]) {},
  onChanges(_listener: (tags: string[]) => void) {},
};
