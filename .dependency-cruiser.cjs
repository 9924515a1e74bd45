// From the top. A file may import from its own floor and from those below it.
const floors = [
  ['shell', '^src/app/shell/'],
  [
    'features',
    '^src/(?!.*/state/)(?!app/shell/)(app|catalogue|playback|player|home|postplay|discovery|library|identity|' +
      'profile|downloads|onboarding|engagement|attribution|movies|creator|support|qa)/',
  ],
  ['ui', '^src/ui/'],
  ['services', '^src/core/services/'],
  ['analytics', '^src/analytics/(?!.*state/)'],
  ['state', '^src/.*/state/'],
  ['core', '^src/core/(?!services/|.*state/)|^src/translations/'],
  ['platform', '^src/(platform|assets)/'],
];

module.exports = {
  forbidden: [
    {
      name: 'no-cycles',
      severity: 'error',
      from: {},
      to: {circular: true, viaOnly: {dependencyTypesNot: ['type-only']}},
    },
    {
      name: 'demo-only-through-local-services',
      severity: 'error',
      from: {path: '^src/', pathNot: '^src/platform/local/'},
      to: {path: '^demo/'},
    },
    {
      name: 'local-services-from-one-place',
      severity: 'error',
      from: {path: '^src/', pathNot: '^src/platform/(local/|services\\.ts$)'},
      to: {path: '^src/platform/local/'},
    },
    ...floors.slice(1).map(([name, path], index) => ({
      name: `${name}-imports-upwards`,
      severity: 'error',
      from: {path},
      to: {path: floors.slice(0, index + 1).map(([, upper]) => upper)},
    })),
  ],
  options: {
    doNotFollow: {path: 'node_modules'},
    exclude: {path: '\\.test\\.tsx?$'},
    tsPreCompilationDeps: true,
    tsConfig: {fileName: 'tsconfig.json'},
    enhancedResolveOptions: {extensions: ['.ts', '.tsx', '.js', '.json']},
  },
};
