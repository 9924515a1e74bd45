import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {lazyScreen} from '#/navigation/lazyScreen';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../frame/homeFrame';

const CategoriesSeriesScreen = lazyScreen(
  async () => (await import('#/features/discovery/searchScreens')).CategoriesSeriesScreen,
);

export const CategoriesTab = () => (
  <CategoriesSeriesScreen paddingTop={useStyles(getHomeContentTop, useSafeAreaInsets().top)} />
);
