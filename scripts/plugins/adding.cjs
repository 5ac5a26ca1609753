/** Inserts code into a native file, each piece after its pattern. Throws if one isn't found. */
module.exports = (changes) => (file) => {
  for (const [place, text] of changes) {
    if (!place.test(file.modResults.contents))
      throw new Error(`A file of the ${file.modRequest.platform} shell has no ${place}`);
    file.modResults.contents = file.modResults.contents.replace(place, `$1${text}`);
  }
  return file;
};
