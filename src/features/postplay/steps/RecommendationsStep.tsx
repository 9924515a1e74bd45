import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {isPostPlayCardEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {Loader} from '#/ui/controls/Loader';
import {useStyles} from '#/ui/styles/useStyles';

import {CardCloseButton} from '../cards/CardCloseButton';
import {CardStep} from '../cards/CardStep';
import {DrumStep} from '../drum/DrumStep';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {NothingNext} from './NothingNext';

/** What to watch next. */
export function RecommendationsStep({flow}: {flow: PostPlayFlow}) {
  const {load, recommendations} = flow;
  if (recommendations.length)
    return flow.cardRun || isPostPlayCardEnabled() ? <CardStep flow={flow} /> : <DrumStep flow={flow} />;
  return load.status === 'error' ? <NothingNext flow={flow} reason={load.reason} /> : <Loading flow={flow} />;
}

/** However long it takes, the viewer can leave. */
function Loading({flow}: {flow: PostPlayFlow}) {
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  useHardwareBackHandler(leavePlayer);
  return (
    <View style={styles.screen} testID="post_play_loading">
      <CoverBackdrop uri={flow.series.coverUrl} />
      <Loader bgColor="transparent" />
      <View style={styles.close}>
        <CardCloseButton onPress={leavePlayer} />
      </View>
    </View>
  );
}

const createStyles = (top: number) =>
  StyleSheet.create({
    screen: {flex: 1, backgroundColor: theme.bgPrimary},
    close: {position: 'absolute', top: top + verticalScale(8), left: horizontalScale(16), zIndex: 2},
  });
