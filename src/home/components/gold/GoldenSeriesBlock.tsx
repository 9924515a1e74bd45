import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, moderateScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {EBadgeSurface} from '#/ui/media/posterBadges';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useIsCompactHome} from '../../hooks/useIsCompactHome';
import {useOpenSeries} from '../../hooks/useOpenSeries';
import {BulletPoster} from '../cards/BulletPoster';
import {type SeriesCardProps} from '../cards/SeriesCard';

const NAME_HEIGHT = 36;
const POSTER_GAP = 6;

/** Of the classic look's cards, from the width that sizes follow. */
export function getGoldenBlockSizes(windowWidth: number, isCompact: boolean) {
  const width = windowWidth * (isCompact ? 0.283 : 0.36);
  const posterHeight = width * (isCompact ? 1.52 : 1.45);
  return {
    width,
    posterHeight,
    nameWidth: windowWidth * (isCompact ? 0.283 : 0.34),
    height: posterHeight + POSTER_GAP + fontSize(NAME_HEIGHT),
  };
}

/** A gold exclusive or early-access series in the classic look. */
export function GoldenSeriesBlock(props: SeriesCardProps) {
  const {item, testID, onFocus} = props;
  const {theme} = useColorTheme();
  const isCompact = useIsCompactHome();
  const styles = useStyles(createStyles, useDimensions().effectiveWidth, isCompact);
  const {borderRadius} = styles.poster;
  return (
    <PressableScale
      accessible
      accessibilityLabel={item.name}
      testID={testID}
      onPress={useOpenSeries(props)}
      onFocus={onFocus}
      focusRingRadius={borderRadius}
      style={styles.block}
    >
      <View style={styles.poster}>
        <ViewWithInnerBorder
          borderColor={theme.borderMainTertiary}
          borderWidth={isCompact ? 1 : 0}
          borderRadius={borderRadius}
        >
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.picture} />
        </ViewWithInnerBorder>
        <BulletPoster
          item={item}
          coverWidth={styles.block.width}
          surface={EBadgeSurface.EarlyAccessSection}
        />
      </View>
      <CustomText
        text={item.name}
        type={EText.CaptionSemiBold}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.name}
      />
    </PressableScale>
  );
}

function createStyles(windowWidth: number, isCompact: boolean) {
  const {width, height, posterHeight, nameWidth} = getGoldenBlockSizes(windowWidth, isCompact);
  const picture = {width, height: posterHeight};
  return StyleSheet.create({
    block: {width, height},
    poster: {...picture, borderRadius: moderateScale(6), marginBottom: POSTER_GAP, overflow: 'hidden'},
    picture,
    name: {width: nameWidth},
  });
}
