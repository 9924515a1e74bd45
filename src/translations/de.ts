export {default as common} from './de/common.json';
export {default as shell} from './de/shell.json';
export {default as ui} from './de/ui.json';
export {default as tabs} from './de/tabs.json';
export {default as playback} from './de/playback.json';
export {default as home} from './de/home.json';
export {default as player} from './de/player.json';
export {default as playerSheets} from './de/playerSheets.json';
