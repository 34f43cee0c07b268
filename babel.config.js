module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = api.env('test');
  return {
    presets: [['babel-preset-expo', { reanimated: !isWeb, worklets: !isWeb }]],
    plugins: [
      // In browsers animations run on the page's own thread, which needs no copy of their source.
      isWeb && ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
      // The bundler splits the app at `import()`; Jest has no such step.
      isTest && '@babel/plugin-transform-dynamic-import',
    ].filter(Boolean),
  };
};
