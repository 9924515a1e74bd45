import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {type EListType} from '#/core/constants/enumerations/EListType';
import {moderateScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {useIsCompactHome} from '../../hooks/useIsCompactHome';
import {useOpenSeries} from '../../hooks/useOpenSeries';
import {BulletPoster} from './BulletPoster';
import {NewSeriesBlockFooter} from './NewSeriesBlockFooter';
import {COVER_GAP, getCoverHeight, getSeriesBlockHeight} from './seriesBlockSizes';
import {type SeriesCardProps} from './SeriesCard';

type Props = SeriesCardProps & {
  /** Of the list: it chooses the texts below the cover. */
  type: EListType;
  coverWidth: number;
  /** Drawn over the cover. */
  children?: ReactNode;
};

/** A cover with its texts: the card of classic rows and of every grid. */
export function SeriesBlock({type, coverWidth, children, ...card}: Props) {
  const {item, badgeSurface, testID, onFocus} = card;
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, coverWidth, type);
  return (
    <PressableScale
      accessible
      accessibilityLabel={item.name}
      testID={testID}
      onPress={useOpenSeries(card)}
      onFocus={onFocus}
      style={styles.card}
    >
      <View style={styles.cover}>
        <ViewWithInnerBorder
          borderColor={theme.borderMainTertiary}
          borderWidth={useIsCompactHome() ? 1 : 0}
          borderRadius={styles.cover.borderRadius}
        >
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.picture} />
          {children}
        </ViewWithInnerBorder>
        <BulletPoster item={item} coverWidth={coverWidth} surface={badgeSurface} />
      </View>
      <NewSeriesBlockFooter type={type} item={item} coverWidth={coverWidth} testID={testID} />
    </PressableScale>
  );
}

function createStyles(width: number, type: EListType) {
  const picture = {width, height: getCoverHeight(width)};
  return StyleSheet.create({
    card: {width, height: getSeriesBlockHeight(width, type)},
    cover: {...picture, borderRadius: moderateScale(8), marginBottom: COVER_GAP, overflow: 'hidden'},
    picture,
  });
}
