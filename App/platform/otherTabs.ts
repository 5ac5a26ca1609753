/** A phone holds the app once. */
export const otherTabs = {
  mayBeThere: false,
  isOver: () => false,
  restart() {},
  onKept: (_key: string, _listener: () => void) => () => {},
  tellChanges(_subjects: string[]) {},
  onChanges(_listener: (subjects: string[]) => void) {},
};
