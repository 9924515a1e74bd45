import {StyleSheet, View} from 'react-native';

import {EListType} from '#/core/constants/enumerations/EListType';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type SeriesCard} from './SeriesCard';

type Props = {type: EListType; item: SeriesCard; coverWidth: number; testID?: string};

/** What stands below a classic card's cover. Its height is that of its texts' full length: rows stay even. */
export function NewSeriesBlockFooter({type, item, coverWidth, testID}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, coverWidth);
  const isList = type === EListType.LIST;
  const name = (
    <CustomText
      text={item.name}
      type={isList ? EText.Caption2SemiBold : EText.CaptionSemiBold}
      color={theme.textPrimary}
      numberOfLines={2}
      addStyles={styles.name}
    />
  );
  if (isList) return <View style={[styles.inset, styles.listName]}>{name}</View>;
  if (type === EListType.TOP_RATED) return name;
  return (
    <View style={styles.inset}>
      <TagLine
        item={item}
        coverWidth={coverWidth}
        testID={type === EListType.LIST_VERTICAL ? testID : undefined}
      />
      {name}
    </View>
  );
}

function TagLine({item, coverWidth, testID}: Omit<Props, 'type'>) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, coverWidth);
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

const createStyles = (coverWidth: number) =>
  StyleSheet.create({
    inset: {paddingLeft: horizontalScale(4)},
    listName: {height: verticalScale(32)},
    name: {width: coverWidth - horizontalScale(4)},
    tags: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: horizontalScale(4),
      maxWidth: coverWidth - horizontalScale(4),
      maxHeight: verticalScale(24),
      overflow: 'hidden',
    },
    tag: {
      height: verticalScale(20),
      marginBottom: verticalScale(4),
      paddingVertical: verticalScale(2),
      paddingHorizontal: horizontalScale(6),
      justifyContent: 'center',
      borderWidth: horizontalScale(1),
      borderRadius: 4,
    },
  });
