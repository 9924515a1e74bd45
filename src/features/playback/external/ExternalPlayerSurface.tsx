import {useEffect} from 'react';
import {StyleSheet} from 'react-native';

import {VideoPicture} from '../engine/VideoPicture';
import {externalPlayback} from './ExternalPlayback';

/** Out of sight: the viewer looks at the television, and a device plays nothing without a view. */
export function ExternalPlayerSurface() {
  useEffect(() => externalPlayback.start(), []);
  return <VideoPicture slot={externalPlayback.slot} style={styles.hidden} />;
}

const styles = StyleSheet.create({
  hidden: {position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none'},
});
