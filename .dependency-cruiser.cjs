// From the top to the bottom. A file imports from its own folder and from those below it.
const folders = [
  'shell',
  'features/qa',
  'features/onboarding',
  'features/home',
  'features/creator',
  'features/discovery',
  'features/movies',
  'features/player',
  'features/profile',
  'features/downloads',
  'features/postplay',
  'features/engagement',
  'features/support',
  'features/playback',
  'features/library',
  'features/attribution',
  'features/identity',
  'features/catalogue',
  'navigation',
  'ui',
  'analytics',
  'state',
  'core',
  'platform',
  'assets',
  'translations',
];

const inside = names => `^src/(${names.join('|')})/`;

module.exports = {
  forbidden: [
    {
      name: 'no-folder-without-a-place',
      comment: 'Say in the list above where it stands.',
      severity: 'error',
      from: {path: '^src/', pathNot: inside(folders)},
      to: {},
    },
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
      to: {path: '^(demo|scripts)/'},
    },
    {
      name: 'local-services-from-one-place',
      severity: 'error',
      from: {path: '^src/', pathNot: '^src/platform/(local/|services\\.ts$)'},
      to: {path: '^src/platform/local/'},
    },
    {
      name: 'hosted-services-from-one-place',
      severity: 'error',
      from: {path: '^src/', pathNot: '^src/platform/(hosted/|services\\.ts$)'},
      to: {path: '^src/platform/hosted/'},
    },
    ...folders.slice(1).map((folder, index) => ({
      name: `${folder}-imports-upwards`,
      severity: 'error',
      from: {path: inside([folder])},
      to: {path: inside(folders.slice(0, index + 1))},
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
