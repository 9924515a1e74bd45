import {existsSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import {type ConfigContext} from 'expo/config';

type Settings = Record<string, string | undefined>;

/** app.json with the settings of this build: those of .env.example that the environment gives a value. */
export default function configure({config}: ConfigContext) {
  const names = readFileSync(join(__dirname, '.env.example'), 'utf8').match(/^\w+(?==)/gm) ?? [];
  const given = names.filter(name => process.env[name]).map(name => [name, process.env[name]]);
  if (!given.length) return config;
  const settings: Settings = Object.fromEntries(given);
  if (settings.EXPO_PUBLIC_SERVICES === 'hosted') requireHostedServices(settings);
  return {...config, extra: {...config.extra, settings}};
}

const FUNCTIONS = [
  'SERVER_TIME_ENDPOINT',
  'COUNTRY_DETECTION_ENDPOINT',
  'LEGAL_DOCS_MANIFEST_URL',
  'LINK_PROVIDER_ENDPOINT',
];
const BROWSER_PROJECT = [
  'FIREBASE_PROJECT_ID',
  'FIREBASE_API_KEY',
  'FIREBASE_APP_ID',
  'FIREBASE_AUTH_DOMAIN',
];

/** Better no build than an app that nobody gets into. Any other service may be missing. */
function requireHostedServices(settings: Settings) {
  const isFor = (platform: string) => process.argv.some(word => word.endsWith(platform));
  const missing = (names: string[]) => names.filter(name => !settings[name]).join(', ');
  const lacks = [
    [missing(FUNCTIONS), 'the addresses of the functions, see scripts/hosted/README.md'],
    [isFor('web') && missing(BROWSER_PROJECT), "in the project's console, under the settings of its web app"],
    [
      isFor('android') &&
        !process.argv.includes('export') &&
        !existsSync(join(__dirname, 'google-services.json')) &&
        'google-services.json',
      "in the project's console, under the settings of its Android app",
    ],
  ].filter(([what]) => what);
  if (lacks.length)
    throw new Error(
      `The hosted services need more:\n${lacks.map(lack => `- ${lack.join(': ')}`).join('\n')}`,
    );
}
