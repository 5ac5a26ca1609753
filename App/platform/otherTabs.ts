/** A phone holds the app once. */
export const otherTabs = {
  isOver: () => false,
  startAnew() {},
  onKept: (_key: string, _listener: () => void) => () => {},
  tellChanges(_subjects: string[]) {},
  onChanges(_listener: (subjects: string[]) => void) {},
};
