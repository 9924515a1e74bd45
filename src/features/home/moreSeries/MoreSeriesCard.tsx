/*
 * Draws one masonry card: poster, a fade into a colour taken from its blur hash, tags at the
 * bottom and badges on top. Height and tags come ready from the masonry layout and are not worked
 * out here. Inner sizes scale with the card's width against the design width, and the layout
 * measures with the same constants.
 */
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {HOME_POSTER_BORDER_COLOR} from '#/features/catalogue/cards/posterBox';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {GradientView} from '#/ui/effects/GradientView';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getAmbientColor} from '../hero/ambientColor';
import {
  type MasonryCard,
  MORE_SERIES_CHIP_BORDER,
  MORE_SERIES_CHIP_GAP,
  MORE_SERIES_CHIP_PADDING,
  MORE_SERIES_DESIGN_WIDTH,
  MORE_SERIES_TAG_SIDE_INSET,
} from './masonry';

/**
 * Exported because the layout measures the tags in this type; with another one the measured widths
 * would not fit the drawn chips.
 */
export const TAG_TEXT = EText.Caption4Medium;
const PLACE = 'Most Popular';
const CHIP_HEIGHT = 20;
const FADE = 28;

type Props = {card: MasonryCard; width: number; testID?: string};

/** A poster that fades into its own colour, where the series' tags are. */
export function MoreSeriesCard({card: {item, index, height, tags}, width, testID}: Props) {
  const styles = useStyles(createStyles, width, height);
  // Has to be a six-digit hex colour: the fade appends 00 to it for a start that is fully
  // transparent but of the same hue.
  const ground = getAmbientColor(item.coverBlurHash);
  const {borderRadius} = styles.card;
  // The tag is the React key, so a card's tags must differ from each other. Their test ids count
  // from 1.
  return (
    <SeriesPressable
      item={item}
      place={PLACE}
      section="Home"
      index={index}
      testID={testID}
      borderRadius={borderRadius}
      style={styles.size}
    >
      <View style={[styles.card, {backgroundColor: ground}]}>
        <ViewWithInnerBorder
          style={styles.size}
          borderColor={HOME_POSTER_BORDER_COLOR}
          borderRadius={borderRadius}
        >
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.poster} />
          <GradientView colors={[`${ground}00`, ground]} style={styles.fade} />
          <View style={styles.tags}>
            {tags.map((tag, place) => (
              <View key={tag} style={styles.chip} testID={testID && `${testID}_tag_${place + 1}`}>
                <CustomText text={tag} type={TAG_TEXT} color={theme.textOnColor} numberOfLines={1} />
              </View>
            ))}
          </View>
        </ViewWithInnerBorder>
        <SeriesBadges item={item} look="refresh" />
      </View>
    </SeriesPressable>
  );
}

function createStyles(width: number, height: number) {
  const scale = width / MORE_SERIES_DESIGN_WIDTH;
  // Posters are two wide to three high: a card 160 wide has a poster of 240, and what is left of
  // the card's height shows the ground colour.
  const posterHeight = width * 1.5;
  // The fade starts 28 scaled units above the poster's lower edge and ends one unit below it, so
  // no seam shows. Tags hang from the bottom and wrap upwards. A chip is at least as high as its
  // text and both borders, and a tag wider than the row is cut to one line.
  return StyleSheet.create({
    size: {width, height},
    card: {width, height, borderRadius: moderateScale(8), overflow: 'hidden'},
    poster: {width, height: posterHeight},
    // Over the poster's edge, not over its title.
    fade: {position: 'absolute', top: posterHeight - FADE * scale, width, height: FADE * scale + 1},
    tags: {
      position: 'absolute',
      right: MORE_SERIES_TAG_SIDE_INSET * scale,
      bottom: MORE_SERIES_TAG_SIDE_INSET * scale,
      left: MORE_SERIES_TAG_SIDE_INSET * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: MORE_SERIES_CHIP_GAP * scale,
    },
    chip: {
      maxWidth: '100%',
      height: Math.max(CHIP_HEIGHT * scale, fontSize(15) + 2 * MORE_SERIES_CHIP_BORDER),
      justifyContent: 'center',
      paddingHorizontal: MORE_SERIES_CHIP_PADDING * scale,
      borderWidth: MORE_SERIES_CHIP_BORDER,
      borderColor: theme.textWhite40,
      borderRadius: 4,
    },
  });
}
