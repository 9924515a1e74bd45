import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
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
    <SeriesPressable {...card} borderRadius={borderRadius} style={{width, height}}>
      <View style={[styles.box, {width, height, borderRadius}]}>
        <ViewWithInnerBorder borderColor={HOME_POSTER_BORDER_COLOR} borderRadius={borderRadius}>
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={{width, height}} />
          {children}
        </ViewWithInnerBorder>
        <SeriesBadges item={item} look="refresh" surface={badgeSurface} />
      </View>
    </SeriesPressable>
  );
}

const styles = StyleSheet.create({box: {overflow: 'hidden'}});
