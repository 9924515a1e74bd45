import {StyleSheet, View} from 'react-native';

import {isPosterBadgesRedesignEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {localizeSeries} from '#/features/catalogue/series/localizeSeries';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {EBadgeSurface} from '#/ui/media/badgeRules';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  series: SeriesRecord;
  /** In the whole list, from 0. */
  index: number;
  place: string;
  testID: string;
  onFocus: () => void;
};

/** A poster of the grid. */
export function ExclusivesSeriesBlock({series, index, place, testID, onFocus}: Props) {
  const styles = useStyles(createBlockStyles);
  const {name, coverUrl} = localizeSeries(series, useAppSelector(selectorLanguage));
  function open() {
    const params = {series, place, placeId: index + 1};
    Navigation.navigate({routeName: Series.ROOT, params: {screen: Series.PLAYER, params}});
  }
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={name}
      focusRingRadius={styles.poster.borderRadius}
      style={styles.block}
      onPress={open}
      onFocus={onFocus}
    >
      <View style={styles.poster}>
        <PosterImage
          uri={coverUrl}
          blurHash={series.coverBlurHash}
          hideSkeletonLoader
          style={styles.picture}
        />
        {isPosterBadgesRedesignEnabled() && <SeriesBadges item={series} surface={EBadgeSurface.Exclusives} />}
      </View>
      <CustomText
        text={name}
        type={EText.Caption2SemiBold}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.name}
      />
    </PressableScale>
  );
}

/** Also for the skeleton: its blocks stand where the posters will. */
export const createBlockStyles = () =>
  StyleSheet.create({
    block: {marginTop: verticalScale(8), marginHorizontal: horizontalScale(4)},
    poster: {aspectRatio: 0.75, borderRadius: moderateScale(11), overflow: 'hidden'},
    picture: {width: '100%', height: '100%'},
    name: {
      // Two lines, so that the posters of a line stand even.
      minHeight: verticalScale(32),
      maxWidth: horizontalScale(101),
      marginTop: verticalScale(6),
    },
    nameBar: {height: verticalScale(32), marginTop: verticalScale(6), borderRadius: 4},
  });
