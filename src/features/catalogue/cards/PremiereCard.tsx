/*
 * Draws a large card from layers: cover, shade, release strip, then texts, each over the one
 * before. The first three are positioned absolutely, so the body alone gives the card its natural
 * height. SeriesPressable gets all the card's props and handles the press for the whole surface.
 * What looks like a button is a plain View with no handler of its own, and a press on it opens the
 * series as one anywhere else on the card does.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {GradientView} from '#/ui/effects/GradientView';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ReleaseStatusBadge} from './ReleaseStatusBadge';
import {type SeriesCardProps} from './SeriesCardProps';
import {SeriesPressable} from './SeriesPressable';

/**
 * All three stops are the same near-black, and just the opacity rises, so the fade brings in no
 * other tint. The places given with them put 0.82 at 60% of the shade's height.
 */
const SHADE = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0.82)', '#040405'];

/** A series that has just come out, in the size that news deserve. */
export function PremiereCard(card: SeriesCardProps) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  // The cover is chosen with ||, so an empty clearCover falls back to coverUrl just as a missing
  // one does. The description may be missing too, and removeTagsFromText still gets a string.
  const {item: series} = card;
  return (
    <SeriesPressable {...card} borderRadius={8} style={styles.card}>
      <PosterImage
        uri={series.clearCover || series.coverUrl}
        blurHash={series.coverBlurHash}
        style={styles.poster}
      />
      <GradientView colors={SHADE} locations={[0, 0.6, 1]} style={styles.shade} />
      <View style={styles.badge}>
        <ReleaseStatusBadge releaseDate={series.releaseDate} isPrePremiere={series.isPrePremiere} />
      </View>
      <View style={styles.body}>
        <CustomText text={series.name} type={EText.Title2Bold} color={theme.textOnColor} numberOfLines={2} />
        <CustomText
          text={removeTagsFromText(series.description ?? '')}
          type={EText.CaptionRegular}
          color={theme.textSecondary}
          numberOfLines={3}
          addStyles={styles.description}
        />
        <View style={styles.button}>
          <CustomText text={t('watchNowV2')} type={EText.TextBold} color={theme.textOnColor} />
        </View>
      </View>
    </SeriesPressable>
  );
}

/**
 * The body's top padding of 209 keeps the picture free above the title. When the card grows to the
 * height of its line, flex-end holds the body at the bottom and the added room shows more of the
 * picture. The shade is 333 high but hangs 10 below the edge, where the card's overflow cuts it,
 * so about 323 of it can be seen.
 */
const createStyles = () =>
  StyleSheet.create({
    card: {
      // As high as the others in its line.
      flexGrow: 1,
      justifyContent: 'flex-end',
      marginBottom: verticalScale(16),
      borderWidth: 1,
      borderColor: theme.borderMainTertiary,
      borderRadius: 8,
      overflow: 'hidden',
    },
    poster: {...StyleSheet.absoluteFill},
    shade: {position: 'absolute', right: 0, bottom: verticalScale(-10), left: 0, height: verticalScale(333)},
    badge: {position: 'absolute', top: 0, right: 0, left: 0, alignItems: 'center'},
    body: {
      paddingTop: verticalScale(209),
      paddingBottom: verticalScale(16),
      paddingHorizontal: horizontalScale(16),
    },
    description: {marginTop: verticalScale(8), marginBottom: verticalScale(14)},
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      minHeight: 48,
      paddingVertical: verticalScale(6),
      borderWidth: 1,
      borderColor: theme.borderMainTertiary,
      borderRadius: 8,
      backgroundColor: theme.bgWhite10,
    },
  });
