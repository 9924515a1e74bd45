import {readFileSync} from 'node:fs';

export const settingNames = readFileSync('.env.example', 'utf8').match(/^\w+(?==)/gm);

/** Those of the built-in services. What the environment holds, be it empty, isn't taken from `.env`. */
export const builtInSettings = Object.fromEntries(settingNames.map(name => [name, '']));
