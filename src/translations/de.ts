export {default as common} from './de/common.json';
