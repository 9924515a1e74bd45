// Jest runs CommonJS: without this mark the modules plugin leaves `import()` as it is.
const importsAsRequires = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = api => {
  const isTest = api.env('test');
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [
      [
        'babel-preset-expo',
        {
          // Worklets carry their source along for the UI thread's own engine, which a browser doesn't have.
          worklets: !isWeb,
          reanimated: !isWeb,
          // Only React Native's inner modules can set the smallest size of texts.
          disableDeepImportWarnings: true,
        },
      ],
    ],
    plugins: [
      ...(isTest ? [importsAsRequires] : []),
      ...(isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : []),
    ],
  };
};
