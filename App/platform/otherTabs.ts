/** A phone holds the app once. */
export const otherTabs = {
  isOver: () => false,
  tellSignIn() {},
  onSignIn(_listener: () => void) {},
  startAnew() {},
  onReturn: (_listener: () => void) => () => {},
  onKept: (_key: string, _listener: () => void) => () => {},
  tellChanges(_subjects: string[]) {},
  onChanges(_listener: (subjects: string[]) => void) {},
};
