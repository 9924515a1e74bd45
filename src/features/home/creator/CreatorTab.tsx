import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {lazyScreen} from '#/navigation/lazyScreen';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../frame/homeFrame';

const KelvoranSeriesScreen = lazyScreen(
  async () => (await import('#/features/creator/channel/KelvoranSeriesScreen')).KelvoranSeriesScreen,
);

export const CreatorTab = () => (
  <KelvoranSeriesScreen contentTop={useStyles(getHomeContentTop, useSafeAreaInsets().top)} />
);
