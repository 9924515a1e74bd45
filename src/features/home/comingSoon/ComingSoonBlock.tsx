import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ComingSoonReleaseDate} from './ComingSoonReleaseDate';

const WIDTH_SHARE = 0.395;
const BAND = {colors: ['#4102EC', '#1C1254'], start: {x: 0, y: 1}, end: {x: 1, y: 0}};

type Props = {item: SeriesRecord; testID?: string; onPress: () => void; onFocus: () => void};

export function ComingSoonBlock({item, testID, onPress, onFocus}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useDimensions().effectiveWidth * WIDTH_SHARE);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={item.name}
      focusRingRadius={12}
      style={styles.block}
      onPress={onPress}
      onFocus={onFocus}
    >
      <ComingSoonReleaseDate releaseDate={item.releaseDate} />
      <View style={styles.cover}>
        <PosterImage
          uri={item.clearCover || item.coverUrl}
          blurHash={item.coverBlurHash}
          style={styles.poster}
        />
        <GradientView {...BAND} style={styles.band}>
          <CustomText
            text={t(item.isPrePremiere ? 'watchNowV2' : 'moreInfoV2')}
            type={EText.Caption2Medium}
            color={theme.textOnColor}
            numberOfLines={1}
            adjustsFontSizeToFit
          />
        </GradientView>
      </View>
      <CustomText
        text={item.name}
        type={EText.Caption4Medium}
        color={theme.textOnColor}
        numberOfLines={1}
        addStyles={styles.name}
      />
    </PressableScale>
  );
}

const createStyles = (width: number) =>
  StyleSheet.create({
    block: {width, marginRight: horizontalScale(8), marginBottom: verticalScale(16)},
    cover: {
      alignItems: 'center',
      justifyContent: 'center',
      width,
      height: width,
      marginBottom: verticalScale(8),
      borderWidth: 1,
      borderColor: theme.borderWhite10,
      borderRadius: 12,
      overflow: 'hidden',
    },
    poster: {width, height: width * 1.5, transform: [{translateY: verticalScale(14)}]},
    band: {
      position: 'absolute',
      right: 0,
      bottom: -1,
      left: 0,
      alignItems: 'center',
      justifyContent: 'center',
      height: Math.max(verticalScale(24), fontSize(18)),
      paddingHorizontal: horizontalScale(8),
      borderWidth: 1,
      borderColor: theme.borderMainTertiary,
      borderRadius: 12,
    },
    name: {textAlign: 'center'},
  });
