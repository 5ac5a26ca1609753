/** These change something when they are read. */
const ACTING = ['expo', 'expo-asset', 'expo-task-manager'];

module.exports = (api) => {
  const isTest = api.env('test');
  const app = {
    disableImportExportTransform: false,
    // What a module imports is read when it is first used: the start does without most of it.
    lazyImports: (name) => !ACTING.includes(name),
    // A component that the compiler can't take would draw all it holds each time, and nobody be told.
    'react-compiler': { panicThreshold: 'all_errors' },
  };
  return {
    presets: [['babel-preset-expo', isTest ? {} : app]],
    // Metro loads a part of the app by itself; the tests need it as a plain promise.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
