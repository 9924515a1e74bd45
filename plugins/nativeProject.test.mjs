// Reads the project that `expo prebuild` made. Runs in .ci/run.
import assert from 'node:assert/strict';
import {existsSync, readdirSync, readFileSync, statSync} from 'node:fs';
import {createRequire} from 'node:module';
import {test} from 'node:test';

const require = createRequire(import.meta.url);
const {compileModsAsync} = require('expo/config-plugins');
const {expo} = require('../app.json');
const withHostedServices = require('./withHostedServices');

const MAIN = 'android/app/src/main';
const read = path => readFileSync(path, 'utf8');
const manifest = read(`${MAIN}/AndroidManifest.xml`);
const attribute = name => new RegExp(`android:${name}="([^"]*)"`).exec(manifest)?.[1];

test('every resource that the manifest names is there', () => {
  const names = [...manifest.matchAll(/"@(xml|drawable|mipmap)\/(\w+)"/g)];
  assert.ok(names.length > 5);
  for (const [, type, name] of names) {
    const folders = [type, `${type}-anydpi-v26`, `${type}-xxhdpi`];
    const exists = folders.some(folder =>
      ['xml', 'png', 'webp'].some(ending => existsSync(`${MAIN}/res/${folder}/${name}.${ending}`)),
    );
    assert.ok(exists, `${type}/${name}`);
  }
});

test('the app and its native project use the same names', () => {
  const pairs = [
    [
      'src/core/constants/enumerations/EFont.ts',
      /: '([\w-]+)'/g,
      'java/com/tornivelas/MainApplication.kt',
      name => `"${name}"`,
    ],
    [
      'src/platform/share/shareLink.ts',
      /'(com\.[\w.]+)'/g,
      'AndroidManifest.xml',
      name => `<package android:name="${name}"`,
    ],
    [
      'src/platform/video/engine.ts',
      /DeviceEventEmitter\.addListener\('(\w+)'/g,
      'java/com/tornivelas/MainActivity.kt',
      name => `emitDeviceEvent("${name}")`,
    ],
    [
      'src/platform/widget/widgetBridge.ts',
      /WIDGET_NAME = '(\w+)'/g,
      'AndroidManifest.xml',
      name => `".widget.${name}"`,
    ],
    ['src/platform/widget/SeriesWidget.tsx', /fontFamily: '(\w+)'/g, 'assets/fonts', name => `${name}.ttf`],
    [
      'src/platform/blockStore/blockStore.ts',
      /documentsPath\}\/(\w+)\//g,
      'res/xml/data_extraction_rules.xml',
      name => `path="${name}/"`,
    ],
  ];
  for (const [source, pattern, target, written] of pairs) {
    const names = [...read(source).matchAll(pattern)];
    assert.ok(names.length > 0, source);
    const path = `${MAIN}/${target}`;
    const text = statSync(path).isDirectory() ? readdirSync(path).join() : read(path);
    for (const [, name] of names) assert.ok(text.includes(written(name)), `${target} lacks ${name}`);
  }
});

test('a restored window knows the newest link, not its first', () => {
  const activity = read(`${MAIN}/java/com/tornivelas/MainActivity.kt`);
  const [create = '', newIntent = ''] = activity.split(/override fun (?!onCreate)/);
  assert.match(create, /savedInstanceState != null [\s\S]*setIntent\([\s\S]*super\.onCreate\(null\)/);
  assert.match(newIntent, /^onNewIntent\([\s\S]*setIntent\(intent\)[\s\S]*super\.onNewIntent\(intent\)/);
  for (const name of ['android.content.Intent', 'com.facebook.react.common.LifecycleState'])
    assert.ok(activity.includes(`import ${name}\n`), name);
});

test('what the app says of itself holds against the manifests of its packages', () => {
  assert.match(manifest, /<manifest [^>]*xmlns:tools=/);
  const replaced = /<application [^>]*tools:replace="([^"]*)"/.exec(manifest)?.[1].split(',');
  for (const name of ['supportsRtl', 'fullBackupContent', 'dataExtractionRules']) {
    assert.ok(attribute(name), name);
    assert.ok(replaced?.includes(`android:${name}`), name);
  }
});

test('the viewer is asked for nothing that the app has no use for', () => {
  const asked = [...manifest.matchAll(/<uses-permission [^>]*>/g)]
    .map(([tag]) => tag)
    .filter(tag => !tag.includes('tools:node="remove"'));
  assert.doesNotMatch(asked.join(), /STORAGE|MEDIA|ALERT_WINDOW/);
});

test('backups take the restore folder along and nothing else', () => {
  for (const [name, folder] of [
    [attribute('dataExtractionRules'), 'xml'],
    [attribute('fullBackupContent'), 'xml-v28'],
  ]) {
    const rules = read(`${MAIN}/res/${folder}/${name?.replace('@xml/', '')}.xml`);
    const included = [...rules.matchAll(/<include domain="(\w+)" path="([^"]+)"/g)];
    assert.deepEqual([...new Set(included.map(([, ...place]) => place.join(':')))], ['file:restore/']);
  }
});

test('a release is signed with the key that it is given', () => {
  const gradle = read('android/app/build.gradle');
  const [release] = /buildTypes \{[\s\S]*?release \{([\s\S]*?)minifyEnabled/.exec(gradle)?.slice(1) ?? [];
  assert.match(release, /signingConfig releaseKey\("StoreFile"\) \? signingConfigs\.release : /);
  assert.match(read('android/gradle.properties'), /^android\.enableMinifyInReleaseBuilds=true$/m);
});

test("the hosted services' native code stays out of a build without them", () => {
  const excluded =
    /^expoAutolinking\.exclude = \['@sentry\/react-native'\]\nexpoAutolinking\.useExpoModules/m;
  assert.match(read('android/settings.gradle'), excluded);
  assert.doesNotMatch(read('android/app/build.gradle'), /google-services|crashlytics/);
  const {dependencies} = require('../react-native.config');
  assert.ok('@react-native-firebase/app' in dependencies);
});

test('only settings of hosted services bring web links and an advertising network', async () => {
  assert.doesNotMatch(manifest, /facebook\.sdk|autoVerify/);
  const settings = {SHORT_LINK_HOSTS: 'go.example.com,example.link', FACEBOOK_APP_ID: '123'};
  const config = {...expo, plugins: [], extra: {settings}, _internal: {projectRoot: process.cwd()}};
  const {_internal} = await compileModsAsync(
    require('expo/config-plugins').AndroidConfig.IntentFilters.withAndroidIntentFilters(
      withHostedServices(config),
    ),
    {projectRoot: process.cwd(), platforms: ['android'], introspect: true},
  );
  const hosted = JSON.stringify(_internal.modResults.android.manifest);
  for (const entry of ['"go.example.com"', '"example.link"', '"com.facebook.sdk.ApplicationId"'])
    assert.ok(hosted.includes(entry), entry);
});
