const {AndroidConfig} = require('expo/config-plugins');

/** Says what holds for the whole app. Packages say otherwise in their manifests, and the merger stops at that. */
module.exports = function decideForApp(manifest, attributes) {
  AndroidConfig.Manifest.ensureToolsAvailable(manifest);
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
  const decided = application.$['tools:replace']?.split(',') ?? [];
  const replaced = [...new Set([...decided, ...Object.keys(attributes)])].join();
  Object.assign(application.$, attributes, {'tools:replace': replaced});
};
