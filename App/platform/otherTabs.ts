/** A phone holds the app once. */
export const otherTabs = {
  restart() {},
};
