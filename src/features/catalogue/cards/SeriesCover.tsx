/*
 * Draws a cover at the size it is given and clips everything in it to the rounded corners.
 * Children lie over the picture inside the bordered view. BulletPoster comes after that view, so
 * badges stand above both the picture and the children.
 */
import {type ReactNode} from 'react';
import {View} from 'react-native';

import {useColorTheme} from '#/core/theme/useColorTheme';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {type EBadgeSurface} from '#/ui/media/badgeRules';
import {PosterImage} from '#/ui/media/PosterImage';

import {BulletPoster} from './BulletPoster';
import {type SeriesCard} from './SeriesCard';

type Props = {
  item: SeriesCard;
  width: number;
  height: number;
  borderRadius: number;
  badgeSurface?: EBadgeSurface;
  /** A fine line around it. */
  isFramed?: boolean;
  /** Drawn over the picture. */
  children?: ReactNode;
};

/** The cover of a classic card, with its badges. */
export function SeriesCover({
  item,
  width,
  height,
  borderRadius,
  badgeSurface,
  isFramed = false,
  children,
}: Props) {
  const {theme} = useColorTheme();
  // An unframed cover keeps the bordered view with a width of 0, so switching isFramed leaves the
  // picture at its place in the tree and doesn't mount it anew.
  return (
    <View style={{width, height, borderRadius, overflow: 'hidden'}}>
      <ViewWithInnerBorder
        borderColor={theme.borderMainTertiary}
        borderWidth={isFramed ? 1 : 0}
        borderRadius={borderRadius}
      >
        <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={{width, height}} />
        {children}
      </ViewWithInnerBorder>
      <BulletPoster item={item} coverWidth={width} surface={badgeSurface} />
    </View>
  );
}
