import {StyleSheet, View} from 'react-native';

import {CarouselSaveActiveIcon} from '#/assets/icons/CarouselSaveActiveIcon';
import {CarouselSaveInactiveIcon} from '#/assets/icons/CarouselSaveInactiveIcon';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesBookmark} from '#/features/library/myList/useSeriesBookmark';
import {openSeries} from '#/navigation/openSeries';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

const PLACE = 'Find Your Vibe';
const SHADE = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0.9)', 'rgba(4, 4, 5, 1)'];
const SHADE_PLACES = [0, 0.72, 1];

type Props = {
  series: SeriesCard;
  /** The mood, as events call it. */
  analyticsLabel: string;
  index: number;
  width: number;
  height: number;
  /** It belongs to the page in view. */
  isInView: boolean;
};

/** One series of a mood, large. */
export function VibeCard({series, analyticsLabel, index, width, height, isInView}: Props) {
  const styles = useStyles(createStyles);
  const bookmark = {series, place: PLACE, option: analyticsLabel, disableMyListTooltip: true};
  const {isSaved, toggleBookmark} = useSeriesBookmark(bookmark);
  const Save = isSaved ? CarouselSaveActiveIcon : CarouselSaveInactiveIcon;
  const open = () => openSeries({series, place: PLACE, section: 'Me Tab', index, option: analyticsLabel});
  const saveName = isSaved ? 'profile_vibe_save_btn_active' : 'profile_vibe_save_btn';
  return (
    <View style={{width, height}}>
      <PressableScale
        testID={isInView ? `profile_vibe_card_${index + 1}` : undefined}
        accessibilityLabel={series.name}
        focusEnabled={isInView}
        focusRingRadius={4}
        style={[fixed.card, {width, height}]}
        onPress={open}
      >
        <ViewWithInnerBorder borderColor={theme.borderMainTertiary} borderRadius={4}>
          <PosterImage uri={series.coverUrl} blurHash={series.coverBlurHash} style={{width, height}} />
          <GradientView colors={SHADE} locations={SHADE_PLACES} style={styles.shade} />
        </ViewWithInnerBorder>
      </PressableScale>
      <PressableScale
        testID={isInView ? saveName : undefined}
        accessibilityLabel={saveName}
        accessibilityState={{selected: isSaved}}
        focusEnabled={isInView}
        focusRingRadius={styles.save.borderRadius}
        style={styles.save}
        onPress={toggleBookmark}
      >
        <Save width={styles.icon.width} color={theme.iconOnColor} />
      </PressableScale>
    </View>
  );
}

const fixed = StyleSheet.create({card: {borderRadius: 4, overflow: 'hidden'}});

const createStyles = () => {
  const size = horizontalScale(40);
  return StyleSheet.create({
    shade: {position: 'absolute', right: 0, bottom: 0, left: 0, height: verticalScale(88)},
    save: {
      position: 'absolute',
      top: horizontalScale(16),
      right: horizontalScale(16),
      alignItems: 'center',
      justifyContent: 'center',
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: 'rgba(53, 53, 61, 0.6)',
    },
    icon: {width: horizontalScale(22)},
  });
};
