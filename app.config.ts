import {readFileSync} from 'node:fs';
import {join} from 'node:path';

import {type ConfigContext} from 'expo/config';

/** app.json with the settings of this build: those of .env.example that the environment gives a value. */
export default function configure({config}: ConfigContext) {
  const names = readFileSync(join(__dirname, '.env.example'), 'utf8').match(/^\w+(?==)/gm) ?? [];
  const given = names.filter(name => process.env[name]).map(name => [name, process.env[name]]);
  if (!given.length) return config;
  return {...config, extra: {...config.extra, settings: Object.fromEntries(given)}};
}
