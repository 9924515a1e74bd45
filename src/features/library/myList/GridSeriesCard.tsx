import {StyleSheet, View} from 'react-native';

import {isPosterBadgesRedesignEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {CheckEmptyDarkFill} from '#/assets/icons/CheckEmptyDarkFill';
import {CheckWhiteFull} from '#/assets/icons/CheckWhiteFull';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {EpisodeLine} from './EpisodeLine';

type Props = SeriesCardProps & {
  /** In the editor: whether the series is chosen, and what a press does in place of opening it. */
  isSelected?: boolean;
  onPress?: () => void;
};

/** A series on My List: its cover fills the cell. */
export function GridSeriesCard(props: Props) {
  const {item, isSelected} = props;
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const isEditMode = isSelected !== undefined;
  const Check = isSelected ? CheckWhiteFull : CheckEmptyDarkFill;
  return (
    <SeriesPressable {...props} borderRadius={styles.cover.borderRadius} style={styles.card}>
      <View style={styles.cover}>
        <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={StyleSheet.absoluteFill} />
        {isPosterBadgesRedesignEnabled() && <SeriesBadges item={item} />}
        <View style={[styles.frame, isSelected && styles.veil]} />
        {isEditMode && (
          <View style={styles.check}>
            <Check width={styles.check.width} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <CustomText
            text={item.name}
            type={EText.CaptionSemiBold}
            color={theme.textPrimary}
            numberOfLines={2}
            ellipsizeMode="tail"
          />
        </View>
        <EpisodeLine series={item} />
      </View>
    </SeriesPressable>
  );
}

const createStyles = () => {
  const borderRadius = moderateScale(4);
  return StyleSheet.create({
    card: {marginBottom: verticalScale(16)},
    cover: {width: '100%', aspectRatio: 2 / 3, borderRadius, overflow: 'hidden'},
    frame: {
      ...StyleSheet.absoluteFill,
      borderRadius,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: 'rgba(255, 255, 255, 0.2)',
      pointerEvents: 'none',
    },
    veil: {backgroundColor: 'rgba(4, 4, 5, 0.65)'},
    texts: {paddingTop: horizontalScale(4), paddingHorizontal: horizontalScale(4)},
    // The episode's line stands equally high below short names and long ones.
    title: {minHeight: verticalScale(34)},
    check: {
      position: 'absolute',
      top: horizontalScale(4),
      left: horizontalScale(4),
      width: horizontalScale(16),
      height: horizontalScale(16),
    },
  });
};
