/*
 * Draws one series of a list as a wide card with cover, name, description and a play button.
 * useHighlightedSeries chooses the item and gives its full record; useSeriesCards turns the item
 * into what a card needs. The whole card is the pressable, so the button inside is only a drawing
 * without a handler. The line count measured for the name decides how much of the description is
 * shown.
 */
import {type ReactNode, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {BulletPoster} from '#/features/catalogue/cards/BulletPoster';
import {type CardSource} from '#/features/catalogue/cards/SeriesCard';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHighlightedSeries} from './useHighlightedSeries';

/**
 * The gradient ends a tenth below the card, so the lower edge reaches about 91% (1 / 1.1) of the
 * way to the second colour.
 */
const GROUND = {colors: ['#040405', '#2C066F'], start: {x: 0.5, y: 0}, end: {x: 0.5, y: 1.1}};

type Props = {
  data: readonly CardSource[];
  /** The list's untranslated name. */
  place: string;
  testID?: string;
  /** Stands above the card, and goes with it. */
  header?: ReactNode;
};

/** One series of a list in a wide card. Every three days it is another one. */
export function SeriesHighlightedBlock({data, place, testID, header}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {pick, record} = useHighlightedSeries(data);
  // The hook takes a list, so the single pick is wrapped; without a pick it still has to be
  // called, with an empty list.
  const [item] = useSeriesCards(pick ? [pick] : []);
  // Starts at one line, so the description may take four lines until the name has been laid out.
  const [nameLines, setNameLines] = useState(1);
  const styles = useStyles(createStyles, useDimensions().contentWidthWithoutRail);
  // Stands after all hooks, which have to run on each render. The header is left out too, so no
  // title stays behind without a card.
  if (!item) return null;
  // Name and description share five lines: a name of one line leaves four, a name of two leaves
  // three. The description comes from the full record if it is there, otherwise from the card's
  // item, and loses its tags.
  return (
    <>
      {header}
      <SeriesPressable
        item={item}
        place={place}
        section="Home"
        index={0}
        testID={testID}
        borderRadius={styles.card.borderRadius}
        style={styles.press}
      >
        <GradientView {...GROUND} style={styles.card}>
          <View style={styles.cover}>
            <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.picture} />
            <BulletPoster item={item} coverWidth={styles.cover.width} />
          </View>
          <View style={styles.texts}>
            <CustomText
              text={item.name}
              type={EText.Title3Bold}
              color={theme.textPrimary}
              numberOfLines={2}
              onTextLayout={({nativeEvent: {lines}}) => setNameLines(Math.min(2, lines.length))}
            />
            <CustomText
              text={removeTagsFromText(record?.description ?? item.description ?? '')}
              type={EText.Caption2Medium}
              color={theme.textOverlaySecondary}
              numberOfLines={nameLines > 1 ? 3 : 4}
              addStyles={styles.description}
            />
            <View style={[styles.button, {backgroundColor: theme.btnAccent}]}>
              <PlayIcon width={verticalScale(24)} color={theme.iconPrimary} />
              <CustomText text={t('watchNow')} type={EText.CaptionMedium} color={theme.textPrimary} />
            </View>
          </View>
        </GradientView>
      </SeriesPressable>
    </>
  );
}

/**
 * The card's least height is just what the cover needs: 146 plus twice 12 of padding is 170.
 * Change one of them and the others have to follow.
 */
function createStyles(width: number) {
  // Kept apart from the sheet because the picture repeats its width and height, and the bullets on
  // the poster are given its width.
  const cover = {
    width: horizontalScale(90),
    height: verticalScale(146),
    borderRadius: moderateScale(6),
    overflow: 'hidden' as const,
  };
  return StyleSheet.create({
    press: {marginHorizontal: horizontalScale(16), marginBottom: verticalScale(5)},
    card: {
      minHeight: verticalScale(170),
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      paddingVertical: verticalScale(12),
      paddingHorizontal: horizontalScale(12),
      borderRadius: moderateScale(8),
      overflow: 'hidden',
    },
    cover,
    picture: {width: cover.width, height: cover.height},
    texts: {flex: 1, maxWidth: Math.max(horizontalScale(320), width * 0.55)},
    description: {marginTop: verticalScale(8)},
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: horizontalScale(158),
      height: Math.max(verticalScale(28), fontSize(24)),
      marginTop: verticalScale(10),
      borderRadius: moderateScale(20),
    },
  });
}
