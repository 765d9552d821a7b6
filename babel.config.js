/** The plugin for code that runs on the rendering thread. It goes after all others. */
function worklets(api) {
  // In a browser that code runs where it stands: its source text and maps would only make the script larger.
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const options = isWeb ? { omitNativeOnlyData: true, substituteWebPlatformChecks: true } : {};
  return { plugins: [['react-native-worklets/plugin', options]] };
}

/** A build fails rather than leave out a function silently, which would then draw more than it has to. */
const compiler = { panicThreshold: process.env.NODE_ENV === 'production' ? 'all_errors' : 'none' };

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [
      worklets,
      ['babel-preset-expo', { worklets: false, reanimated: false, 'react-compiler': compiler }],
    ],
    // The bundler splits the app at import(); tests run without it.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
