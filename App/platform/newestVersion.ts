/** A phone has all files of its version. */
export const newestVersion = { isAnother: async () => false, open() {} };
