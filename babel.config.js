module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Metro splits the bundle at import(); Jest has to be given a require.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
