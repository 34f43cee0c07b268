module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at `import()`; Jest has no such step.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
