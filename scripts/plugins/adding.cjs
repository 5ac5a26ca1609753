/** Adds texts to a file of a native shell, each behind its place. A file without that place stops the build. */
module.exports = (changes) => (file) => {
  for (const [place, text] of changes) {
    if (!place.test(file.modResults.contents))
      throw new Error(`A file of the ${file.modRequest.platform} shell has no ${place}`);
    file.modResults.contents = file.modResults.contents.replace(place, `$1${text}`);
  }
  return file;
};
