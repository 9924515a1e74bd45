import {StyleSheet, View} from 'react-native';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {isLowWindow} from '#/features/postplay/isLowWindow';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

import {type Pick} from './picks';
import {PostersMultipleSelect} from './PostersMultipleSelect';
import {TagsMultipleSelect} from './TagsMultipleSelect';
import {type useTastePoints} from './useTastePoints';

type Props = ReturnType<typeof useTastePoints> & {picks: readonly Pick[]; onToggle: (pick: Pick) => void};

const AWAITED_TAGS = [92, 140, 118, 104, 132, 96];
const AWAITED_POSTERS = 5;

/** Kinds of series, and some series themselves. */
export function TastePoints({tags, posters, picks, onToggle}: Props) {
  const styles = useStyles(createStyles, isLowWindow(useDimensions().height));
  const isPicked = (id: string) => picks.some(({value}) => value === id);
  return (
    <>
      <View style={styles.tags}>
        {tags.length === 0 &&
          AWAITED_TAGS.map(width => <SkeletonLoader key={width} style={[styles.awaitedTag, {width}]} />)}
        {tags.map(({value, key, title}, index) => (
          <TagsMultipleSelect
            key={value}
            slug={key}
            title={title}
            index={index}
            isSelected={isPicked(value)}
            onPress={() => onToggle({value, key, type: 'tag'})}
          />
        ))}
      </View>
      <View style={styles.posters}>
        {!posters &&
          Array.from({length: AWAITED_POSTERS}, (_, place) => (
            <SkeletonLoader key={place} style={styles.awaitedPoster} />
          ))}
        {posters?.map(({value, key, posterUrl}, index) => (
          <PostersMultipleSelect
            key={value}
            value={value}
            title={key}
            posterUrl={posterUrl}
            index={tags.length + index}
            isSelected={isPicked(value)}
            onPress={() => onToggle({value, key, type: 'poster'})}
          />
        ))}
      </View>
    </>
  );
}

const createStyles = (isLow: boolean) =>
  StyleSheet.create({
    // A low window has room for two rows.
    tags: {
      marginHorizontal: isLow ? horizontalScale(-12) : 0,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: horizontalScale(10),
    },
    awaitedTag: {height: Math.max(36, verticalScale(40)), borderRadius: moderateScale(24)},
    posters: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: horizontalScale(14),
      marginTop: verticalScale(isLow ? 14 : 28),
    },
    awaitedPoster: {
      width: horizontalScale(42),
      height: horizontalScale(63),
      margin: 3,
      borderRadius: moderateScale(21),
    },
  });
