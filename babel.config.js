/** Libraries with side effects, which have to run when they are imported. */
const WITH_SIDE_EFFECTS = ['expo', 'expo-asset', 'expo-task-manager'];

module.exports = (api) => {
  const isTest = api.env('test');
  const app = {
    disableImportExportTransform: false,
    // An imported module runs only when it is first used, so most of them don't delay the start.
    lazyImports: (name) => !WITH_SIDE_EFFECTS.includes(name),
    // Fails the build for a component that can't be compiled: it would render slowly.
    'react-compiler': { panicThreshold: 'all_errors' },
  };
  return {
    presets: [['babel-preset-expo', isTest ? {} : app]],
    // Metro handles `import()` by itself; for the tests it becomes a `require` in a promise.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
