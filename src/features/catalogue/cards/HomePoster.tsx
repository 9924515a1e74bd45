import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {PosterImage} from '#/ui/media/PosterImage';

import {HOME_POSTER_BORDER_COLOR, useHomePosterBox} from './posterBox';
import {SeriesBadges} from './SeriesBadges';
import {type SeriesCardProps} from './SeriesCardProps';
import {SeriesPressable} from './SeriesPressable';

type Props = SeriesCardProps & {
  /** Drawn over the cover. */
  children?: ReactNode;
};

/** The card of Home's refresh look. Its place has its size before the picture is there. */
export function HomePoster({children, ...card}: Props) {
  const {item, badgeSurface} = card;
  const {width, height, borderRadius} = useHomePosterBox();
  return (
    <SeriesPressable
      {...card}
      borderRadius={borderRadius}
      style={[styles.box, {width, height, borderRadius}]}
    >
      <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={{width, height}} />
      {children}
      <View style={[styles.border, {borderRadius}]} />
      <SeriesBadges item={item} look="refresh" surface={badgeSurface} />
    </SeriesPressable>
  );
}

// Home draws hundreds of them: each has as few elements as it can.
const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: HOME_POSTER_BORDER_COLOR,
    pointerEvents: 'none',
  },
});
