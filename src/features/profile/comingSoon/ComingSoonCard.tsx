import {type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {type FocusEvent, StyleSheet, View} from 'react-native';

import {BellFilledIcon} from '#/assets/icons/BellFilledIcon';
import {BellOutlineIcon} from '#/assets/icons/BellOutlineIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {Button} from '#/ui/controls/Button';
import {capitalizeEveryFirstLetter} from '#/ui/format/capitalizeEveryFirstLetter';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {UpperPicture} from '../UpperPicture';

type Props = {
  item: SeriesCard;
  /** Ends the test ids. */
  place: number | 'teaser';
  width: number;
  pictureUri?: string;
  /** When it comes out; nothing while nobody knows. */
  day?: string;
  isReminded: boolean;
  /** Lies on the picture. */
  tag?: ReactNode;
  onRemind: () => void;
  onRemindFocus?: (event: FocusEvent) => void;
};

const PADDING = 12;
const GAP = 6;

const getPosterHeight = (width: number) => (width * 157) / 277;

/** With room for the longest texts: the row is even, and the bells stand in line. */
export const getComingSoonCardHeight = (width: number) =>
  getPosterHeight(width) + fontSize(2 * 24 + 16 + 3 * 16) + verticalScale(32) + 2 * PADDING + 4 * GAP + 2;

/** What is about to come out, with a bell. */
export function ComingSoonCard({
  item,
  place,
  width,
  pictureUri,
  day,
  isReminded,
  tag,
  onRemind,
  onRemindFocus,
}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, width);
  const Bell = isReminded ? BellFilledIcon : BellOutlineIcon;
  return (
    <View style={styles.card}>
      <UpperPicture uri={pictureUri} {...styles.poster} testID={`profile_coming_soon_poster_${place}`} />
      {tag && <View style={styles.tag}>{tag}</View>}
      <View style={styles.texts}>
        <CustomText
          text={item.name}
          type={EText.Title3Bold}
          color={theme.textOnColor}
          numberOfLines={2}
          testID={`profile_coming_soon_title_${place}`}
        />
        <CustomText
          text={day ? `${t('coming')} ${day}` : ''}
          type={EText.Caption2SemiBold}
          color={theme.textPrimary}
          numberOfLines={1}
          testID={`profile_coming_soon_date_${place}`}
        />
        <CustomText
          text={removeTagsFromText(item.description ?? '')}
          type={EText.Caption2Regular}
          color={theme.textInactiveGray}
          numberOfLines={3}
          ellipsizeMode="tail"
          testID={`profile_coming_soon_description_${place}`}
        />
        <View style={fixed.filler} />
        <Button
          text={capitalizeEveryFirstLetter(t(isReminded ? 'reminderSet' : 'remindMe'))}
          type={EText.SubHeadBold}
          textColor={theme.textGray80}
          btnColor="transparent"
          sizes={BUTTON}
          icon={<Bell width={16} color={theme.textGray80} />}
          accessibilityState={{selected: isReminded}}
          addStyles={fixed.button}
          testID={`profile_coming_soon_remind_${isReminded ? 'set_' : ''}btn_${place}`}
          onFocus={onRemindFocus}
          onPress={onRemind}
        />
      </View>
    </View>
  );
}

const BUTTON = {height: 32};

const fixed = StyleSheet.create({
  filler: {flex: 1},
  button: {alignSelf: 'flex-start', borderWidth: 1, borderColor: theme.btnInActive},
});

const createStyles = (width: number) =>
  StyleSheet.create({
    card: {
      width,
      height: getComingSoonCardHeight(width),
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: theme.textInactiveGray,
      borderRadius: horizontalScale(8),
      overflow: 'hidden',
    },
    poster: {width, height: getPosterHeight(width)},
    tag: {position: 'absolute', top: PADDING, left: PADDING},
    texts: {flex: 1, gap: GAP, padding: PADDING},
  });
