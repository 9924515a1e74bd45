// One file for both: a browser loads the search client with the first of them, and never at the start.
export {CategoriesSeriesScreen} from './categories/CategoriesSeriesScreen';
export {SearchScreen} from './search/SearchScreen';
