import {StyleSheet} from 'react-native';

import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {BlurredCover} from '#/ui/media/BlurredCover';

type Props = {series: Pick<PlayableSeries, 'coverUrl' | 'coverBlurHash'>};

/** What surrounds a picture that doesn't fill the window. */
export const PlayerBackdrop = ({series: {coverUrl, coverBlurHash}}: Props) => (
  <BlurredCover uri={coverUrl} blurHash={coverBlurHash} style={styles.backdrop} />
);

const styles = StyleSheet.create({backdrop: {...StyleSheet.absoluteFill, opacity: 0.35}});
