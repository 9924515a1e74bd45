// One line a feature, here and in every other language's list.
export {default as common} from './en/common.json';
export {default as shell} from './en/shell.json';
export {default as ui} from './en/ui.json';
export {default as tabs} from './en/tabs.json';
export {default as playback} from './en/playback.json';
export {default as home} from './en/home.json';
export {default as player} from './en/player.json';
export {default as playerSheets} from './en/playerSheets.json';
