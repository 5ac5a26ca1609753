module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Metro loads a part of the app by itself; the tests need it as a plain promise.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
