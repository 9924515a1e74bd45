import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

export const libraryFeature: Feature = {
  screens: {
    EDIT_MY_LIST: lazyScreen(async () => (await import('./myList/edit/EditMyListScreen')).EditMyListScreen),
  },
};
