// Jest runs CommonJS: without this mark the modules plugin leaves `import()` as it is.
const importsAsRequires = () => ({
  pre(file) {
    file.set('@babel/plugin-proposal-dynamic-import', true);
  },
});

module.exports = api => {
  const isTest = api.env('test');
  return {presets: ['babel-preset-expo'], plugins: isTest ? [importsAsRequires] : []};
};
