import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesBookmark} from '#/features/library/myList/useSeriesBookmark';
import {PressableScale} from '#/ui/controls/PressableScale';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {type KelvoranPlace} from '../series/kelvoranPlaces';

type Props = {series: SeriesCard; place: KelvoranPlace; focusEnabled?: boolean; testID: string};

/** Puts a series on My List, beside the large button that opens it. */
export function KelvoranBookmarkButton({series, place, focusEnabled, testID}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {isSaved, toggleBookmark} = useSeriesBookmark({series, place});
  const Icon = isSaved ? SavedActiveIcon : SavedInactiveIcon;
  return (
    <PressableScale
      testID={testID}
      focusEnabled={focusEnabled}
      accessibilityLabel={t('addToMyList')}
      accessibilityState={{selected: isSaved}}
      focusRingRadius={styles.button.borderRadius}
      style={styles.button}
      onPress={toggleBookmark}
    >
      <Icon width={24} color={theme.iconPrimary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: moderateScale(48),
      height: moderateScale(48),
      borderWidth: 1,
      borderColor: theme.textInActiveGray240,
      borderRadius: moderateScale(radii.medium),
    },
  });
