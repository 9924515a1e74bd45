import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {SeriesCover} from '#/features/catalogue/cards/SeriesCover';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {getUniqueTagColors, TAGS_COLORS} from '#/features/catalogue/tags/tagColors';
import {selectTagTitles} from '#/features/catalogue/tags/tagTitles';
import {selectorOrderedTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorTagColorMap} from '#/state/catalogue/tagsSelectors';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const TAGS = 2;
const TAG_HEIGHT = 20;
const TAG_GAP = 8;
const DARK_LABEL = '#542500';

/** A poster on a ground that has room for its tags, one below the other. */
export function getMyListCardSize() {
  const width = horizontalScale(156);
  const tagsHeight = TAGS * fontSize(TAG_HEIGHT) + (TAGS + 1) * TAG_GAP;
  return {width, height: 1.5 * width + tagsHeight, borderRadius: moderateScale(4)};
}

export function MyListCard({testID, ...card}: SeriesCardProps & {testID: string}) {
  const {item} = card;
  const styles = useStyles(createStyles);
  return (
    <SeriesPressable {...card} testID={testID} borderRadius={styles.card.borderRadius} style={styles.card}>
      <SeriesCover {...styles.cover} item={item} borderRadius={0} isFramed />
      <Tags seriesId={item.videoId} testID={testID} />
    </SeriesPressable>
  );
}

/** In the colours that the viewer knows them by. */
function Tags({seriesId, testID}: {seriesId: string; testID: string}) {
  const styles = useStyles(createStyles);
  const tags = useAppSelector(state =>
    selectorOrderedTagsByIds(state, selectorSeriesById(state, seriesId)?.tags),
  ).slice(0, TAGS);
  const titles = useAppSelector(selectTagTitles);
  const colors = getUniqueTagColors(tags, useAppSelector(selectorTagColorMap));
  return (
    <View style={styles.tags}>
      {tags.map(({tagId}, index) => {
        const title = titles.get(tagId);
        const {bg, dark} = TAGS_COLORS[colors[tagId] ?? 0]!;
        return (
          title && (
            <View
              key={tagId}
              style={[styles.tag, {backgroundColor: bg}]}
              testID={`${testID}_tag_${index + 1}`}
            >
              <CustomText
                text={title}
                type={EText.Caption2SemiBold}
                color={dark ? DARK_LABEL : theme.textOnColor}
                numberOfLines={1}
              />
            </View>
          )
        );
      })}
    </View>
  );
}

function createStyles() {
  const {width, height, borderRadius} = getMyListCardSize();
  return StyleSheet.create({
    card: {width, height, borderRadius, overflow: 'hidden', backgroundColor: theme.bgOverlayPrimaryWhite},
    cover: {width, height: 1.5 * width},
    tags: {alignItems: 'flex-start', gap: TAG_GAP, padding: TAG_GAP},
    tag: {
      maxWidth: '100%',
      height: fontSize(TAG_HEIGHT),
      paddingHorizontal: horizontalScale(8),
      justifyContent: 'center',
      borderRadius: 4,
    },
  });
}
