/*
 * Draws a row with a small poster and its rank on the left, the name and up to two tags on the
 * right. The index picks a set of colours that the frame, the shade, the number and the tags
 * share. The texts are held to the poster's height, so createStyles also works out how many lines
 * a name may take before the first tag loses its room. The constants below the component are read
 * when it renders, after the module has loaded.
 */
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getRankColors} from './rankColors';
import {RankNumber} from './RankNumber';
import {type SeriesCardProps} from './SeriesCardProps';
import {SeriesPressable} from './SeriesPressable';

/** A series with its place in the chart. */
export function TopChartRanking(card: SeriesCardProps) {
  // lines is a number among the styles; it is taken out here and goes to the name's numberOfLines.
  const {lines, ...styles} = useStyles(createStyles);
  const {item: series, index} = card;
  // Colours go by the index from 0, the drawn number by index + 1. The shade appends 00 to
  // gradient[1] for a transparent start, as '#112233' becomes '#11223300', so that colour must be
  // written as a hash and six hex digits.
  const {border, gradient, number} = getRankColors(index);
  return (
    <SeriesPressable {...card} borderRadius={styles.frame.borderRadius} style={styles.cell}>
      <View style={[styles.frame, {borderColor: border}]}>
        <PosterImage uri={series.coverUrl} blurHash={series.coverBlurHash} style={styles.poster} />
        <GradientView colors={[`${gradient[1]}00`, gradient[1]]} style={styles.shade} />
        <View style={styles.number}>
          <RankNumber rank={index + 1} color={number} height={styles.number.height} />
        </View>
      </View>
      <View style={styles.texts}>
        <CustomText
          text={series.name}
          type={EText.CaptionSemiBold}
          color={theme.textPrimary}
          numberOfLines={lines}
        />
        <View style={styles.tags}>
          {series.tagTitles.slice(0, SHOWN_TAGS).map(tag => (
            <View key={tag} style={styles.tag}>
              <GradientView colors={gradient} start={LEFT} end={RIGHT} style={styles.chip}>
                <CustomText
                  text={tag}
                  type={EText.Caption5Medium}
                  color={theme.textOnColor}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  minimumFontScale={0.85}
                />
              </GradientView>
            </View>
          ))}
        </View>
      </View>
    </SeriesPressable>
  );
}

const SHOWN_TAGS = 2;
/** The gradients' first colours are too light to read on. */
const LEFT = {x: -1, y: 0};
/**
 * With LEFT at -1 the chip's left edge, 0, is already halfway through the gradient, and its right
 * edge has the second colour in full.
 */
const RIGHT = {x: 1, y: 0};

const HEIGHT = 106.5;
const LINE = 18;
/** What the first tag and the gap above it take of it. */
const TAG = 24;

/**
 * With all scales at 1 that is (106.5 - 24) / 18 = 4.58, so 4 lines. If fonts alone grow by half,
 * (106.5 - 36) / 27 = 2.6 leaves 2. Rounding down keeps the first tag whole.
 */
const createStyles = () => ({
  lines: Math.floor((horizontalScale(HEIGHT) - fontSize(TAG)) / fontSize(LINE)),
  ...StyleSheet.create({
    cell: {flexDirection: 'row', gap: horizontalScale(8), marginBottom: verticalScale(16)},
    frame: {
      width: horizontalScale(71),
      height: horizontalScale(HEIGHT),
      borderWidth: 1,
      borderRadius: moderateScale(8),
      overflow: 'hidden',
    },
    poster: {width: '100%', height: '100%'},
    shade: {position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%'},
    number: {position: 'absolute', bottom: -1, left: 2, height: verticalScale(38)},
    texts: {flex: 1, gap: verticalScale(4), height: horizontalScale(HEIGHT)},
    // As many as fit: the next one would begin another column, which isn't seen.
    tags: {flex: 1, flexWrap: 'wrap', rowGap: 4, overflow: 'hidden'},
    tag: {width: '100%', alignItems: 'flex-start'},
    chip: {maxWidth: '100%', paddingHorizontal: 4, paddingVertical: 2, borderRadius: 4},
  }),
});
