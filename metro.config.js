const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('vtt');

// A module runs when it is first needed: most aren't at the start. Those that follow the device from the beginning are
// named in the entry, which runs as it is written.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: {blockList: {[`${__dirname}/src/shell/entry.tsx`]: true}},
  },
});

// Another build's settings would come out of the cache.
const {extra} = getConfig(__dirname, {skipPlugins: true}).exp;
if (extra?.settings) config.cacheVersion = JSON.stringify(extra.settings);

module.exports = config;
