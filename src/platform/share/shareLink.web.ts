export {shareByAddress as shareLink} from './shareByAddress';
