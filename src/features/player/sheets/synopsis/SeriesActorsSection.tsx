import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {ScrollView} from 'react-native-gesture-handler';

import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useSeriesActors} from '#/features/catalogue/actors/useSeriesActors';
import {PosterImage} from '#/ui/media/PosterImage';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SHEET_PADDING} from '../episodes/sheetLook';

/** The cast, as far as it has names. */
export function SeriesActorsSection({series}: {series: SeriesRecord}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const actors = useSeriesActors(series.cast).filter(({firstName, lastName}) => firstName || lastName);
  if (actors.length === 0) return null;
  return (
    <View style={styles.section} testID="series_actors">
      <CustomText
        text={t('actors')}
        type={EText.HeadlineBold}
        color={theme.textPrimary}
        addStyles={styles.title}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {actors.map(({actorId, firstName, lastName, imageUrl}) => (
          <View key={actorId} style={styles.actor}>
            {Boolean(imageUrl) && <PosterImage uri={imageUrl} style={styles.photo} />}
            {[firstName, lastName].filter(Boolean).map(name => (
              <CustomText
                key={name}
                text={name}
                type={EText.Caption2Medium}
                color={theme.textOverlaySecondary}
                numberOfLines={1}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function createStyles() {
  const photoSize = horizontalScale(88);
  return StyleSheet.create({
    section: {gap: verticalScale(spacing.medium)},
    title: {marginHorizontal: horizontalScale(SHEET_PADDING)},
    // The first photo stands in line with the title.
    row: {paddingHorizontal: horizontalScale(SHEET_PADDING - (104 - 88) / 2)},
    actor: {width: horizontalScale(104), alignItems: 'center'},
    photo: {
      width: photoSize,
      height: photoSize,
      marginBottom: spacing.small,
      borderWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.2)',
      borderRadius: photoSize / 2,
    },
  });
}
