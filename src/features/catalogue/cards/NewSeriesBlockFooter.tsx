/*
 * Draws what stands under a classic card's cover and says how much height it takes. SeriesBlock
 * adds getFooterHeight to the cover's height to size the whole card, then renders
 * NewSeriesBlockFooter with the same texts value. Both sides measure with the same three
 * constants, so a change to one of them moves the reserved room and the drawn text together. The
 * height depends on the kind of text and not on the item: a short name or a series without tags
 * leaves empty space below.
 */
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type SeriesCard} from './SeriesCard';

/** What a card says below its cover. */
export type CardTexts = 'smallName' | 'name' | 'tagsAndName';

type Props = {texts: CardTexts; item: SeriesCard; coverWidth: number; testID?: string};

const SMALL_NAME = 32;
const TWO_CAPTION_LINES = 36;
const TAG_LINE = 24;

/**
 * For 'tagsAndName' the result is fontSize(24) + fontSize(36), for 'name' fontSize(36) alone, for
 * 'smallName' fontSize(32).
 */
export function getFooterHeight(texts: CardTexts) {
  if (texts === 'smallName') return fontSize(SMALL_NAME);
  const name = fontSize(TWO_CAPTION_LINES);
  return texts === 'name' ? name : fontSize(TAG_LINE) + name;
}

/** What stands below a classic card's cover. Its height is that of its texts' full length: rows stay even. */
export function NewSeriesBlockFooter({texts, item, coverWidth, testID}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, coverWidth);
  const isSmall = texts === 'smallName';
  const name = (
    <CustomText
      text={item.name}
      type={isSmall ? EText.Caption2SemiBold : EText.CaptionSemiBold}
      color={theme.textPrimary}
      numberOfLines={2}
      addStyles={styles.name}
    />
  );
  // The small name is the one variant whose box has a fixed height, the same fontSize(32) that
  // getFooterHeight returns for it.
  if (isSmall) return <View style={[styles.inset, styles.listName]}>{name}</View>;
  if (texts === 'name') return name;
  return (
    <View style={styles.inset}>
      <TagLine item={item} coverWidth={coverWidth} testID={testID} />
      {name}
    </View>
  );
}

/**
 * Titles serve as keys, which holds because toSeriesCard leaves no title twice in tagTitles. With
 * a testID of 'row' the first tag is found as 'row_tag_1'; without one the tags get no id.
 */
function TagLine({item, coverWidth, testID}: Omit<Props, 'texts'>) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, coverWidth);
  // With no tags the line takes no room, and the name moves up to the cover.
  if (item.tagTitles.length === 0) return null;
  return (
    <View style={styles.tags}>
      {item.tagTitles.map((title, index) => (
        <View
          key={title}
          style={[styles.tag, {borderColor: theme.textInactiveGray}]}
          testID={testID && `${testID}_tag_${index + 1}`}
        >
          <CustomText
            text={title}
            type={EText.Caption4Medium}
            color={theme.textInactiveGray}
            numberOfLines={1}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * A tag's height of 20 and its margin of 4 add up to TAG_LINE, 24, which is also the most the
 * tags' box may take. Tags that wrap to a second row therefore begin below that limit and are cut
 * off whole, not halfway.
 */
const createStyles = (coverWidth: number) =>
  StyleSheet.create({
    inset: {paddingLeft: horizontalScale(4)},
    listName: {height: fontSize(SMALL_NAME)},
    name: {width: coverWidth - horizontalScale(4)},
    tags: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: horizontalScale(4),
      maxWidth: coverWidth - horizontalScale(4),
      maxHeight: fontSize(TAG_LINE),
      overflow: 'hidden',
    },
    tag: {
      maxWidth: '100%',
      height: fontSize(20),
      marginBottom: fontSize(4),
      paddingHorizontal: horizontalScale(6),
      justifyContent: 'center',
      borderWidth: horizontalScale(1),
      borderRadius: 4,
    },
  });
