import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  item: SeriesCard;
  width: number;
  height: number;
  /** In place of the poster. */
  uri?: string;
  borderColor?: string;
  /** Drawn over the picture. */
  children?: ReactNode;
};

export const getPosterRadius = () => moderateScale(radii.medium);

/** A series' poster in the frame that the channel's cards share. */
export function KelvoranPoster({
  item,
  width,
  height,
  uri,
  borderColor = theme.borderWhite10,
  children,
}: Props) {
  const borderRadius = useStyles(getPosterRadius);
  const size = {width, height, borderRadius};
  return (
    <ViewWithInnerBorder style={[styles.frame, size]} borderColor={borderColor} borderRadius={borderRadius}>
      <PosterImage uri={uri ?? item.coverUrl} blurHash={item.coverBlurHash} style={size} />
      {children}
    </ViewWithInnerBorder>
  );
}

const styles = StyleSheet.create({frame: {overflow: 'hidden', backgroundColor: theme.bgTertiary}});
