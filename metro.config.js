const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('vtt');

// Another build's settings would come out of the cache.
const {extra} = getConfig(__dirname, {skipPlugins: true}).exp;
if (extra?.settings) config.cacheVersion = JSON.stringify(extra.settings);

module.exports = config;
