import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';

import {type CellLayerProps} from '../cell/CellLayer';
import {PlayerLoadError} from './PlayerLoadError';

export function LoadErrorLayer({controls}: Pick<CellLayerProps, 'controls'>) {
  const {loadError, doubleTap, retryFromLoadError, requestPlayerExit} = controls;
  if (!loadError) return null;
  const twoTaps = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd((_, isDone) => isDone && doubleTap());
  return (
    <GestureDetector gesture={twoTaps} touchAction="pan-y">
      <View style={StyleSheet.absoluteFill}>
        <PlayerLoadError
          type={loadError.type}
          onRetry={() => retryFromLoadError('retry')}
          onLeave={requestPlayerExit}
        />
      </View>
    </GestureDetector>
  );
}
