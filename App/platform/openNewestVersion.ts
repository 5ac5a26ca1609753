/** A phone has all files of its version. */
export async function openNewestVersion() {}
