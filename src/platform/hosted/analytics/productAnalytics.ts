export {productAnalytics} from './amplitude';
