import {findNativeModule} from '#/platform/nativeModules/findNativeModule';

type BuildConfig = {BUILD_TYPE?: string; getBuildType(): Promise<string>};

const buildConfig = findNativeModule<BuildConfig>('BuildConfigModule');

/** Empty until `buildTypeReady` when the module gives no constants. */
export const BUILD_TYPE = buildConfig?.BUILD_TYPE ?? '';

let buildType = BUILD_TYPE;

async function askBuildType() {
  try {
    buildType = (await buildConfig?.getBuildType()) || buildType;
  } catch {
    // It stays a normal build.
  }
}

/** Never fails. */
export const buildTypeReady = askBuildType();

/** Builds for automated tests. */
export const getIsInstrumentationBuild = () =>
  buildType === 'instrumentation' || buildType === 'instrumentationDebug';
