const {readFileSync} = require('node:fs');
const Module = require('node:module');
const {join, relative} = require('node:path');

const {ModuleKind, transpileModule} = require('typescript');

const root = join(__dirname, '../..');
const media = join(root, 'demo/media');

/**
 * The catalogue's documents by their paths, with the media's addresses below `mediaAddress`. Viewers and what
 * they have watched stay with the built-in services.
 */
module.exports = function readDemoDocuments(mediaAddress) {
  loadAsTheApp(mediaAddress);
  const {demoDocuments} = require('../../demo/documents.ts');
  const documents = Object.assign({}, ...Object.values(demoDocuments(Date.now())).map(part => part()));
  const isOfViewer = ([path]) => /^(users|continueWatching|finishedSeries)\//.test(path);
  return Object.entries(documents).filter(entry => !isOfViewer(entry));
};

/** The demo is part of the app: its files are found as the bundler finds them. */
function loadAsTheApp(mediaAddress) {
  Module._extensions['.ts'] = (module, file) => {
    const options = {compilerOptions: {module: ModuleKind.CommonJS, esModuleInterop: true}};
    module._compile(transpileModule(readFileSync(file, 'utf8'), options).outputText, file);
  };
  for (const ending of ['.gif', '.mp4', '.png', '.vtt', '.webp'])
    Module._extensions[ending] = (module, file) => {
      module.exports = `${mediaAddress.replace(/\/$/, '')}/${relative(media, file)}`;
    };
  const resolve = Module._resolveFilename;
  Module._resolveFilename = (request, ...rest) => {
    const file = request.replace(/^#demo\//, `${root}/demo/`).replace(/^#\//, `${root}/src/`);
    return resolve.call(Module, file, ...rest);
  };
  const load = Module._load;
  Module._load = (request, ...rest) =>
    request === 'expo-asset' ? {Asset: {fromModule: uri => ({uri})}} : load.call(Module, request, ...rest);
}
