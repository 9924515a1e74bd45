import {exportApp} from './exportApp.mjs';

/** Plain code: a made-up phone runs it, and Hermes can compile it as a build of the app does. */
export const exportAndroid = (name, settings = {}) =>
  exportApp('android', `.cache/${name}`, {options: ['--no-minify', '--no-bytecode'], settings});
