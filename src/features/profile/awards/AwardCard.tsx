import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {UpperPicture} from '../UpperPicture';
import {usePictureAddress} from '../usePictureAddress';
import {type Award} from './awardsData';
import {openAward} from './openAward';

type Props = {
  item: Award;
  /** The keyboard stands on it. */
  isHighlighted: boolean;
};

export function AwardCard({item, isHighlighted}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {label, hasEmoji} = item;
  return (
    <PressableScale
      testID={`my_account_award_${item.url.split('/').at(-1)}`}
      accessibilityLabel={label}
      focusEnabled={false}
      style={styles.card}
      onPress={() => openAward(item)}
    >
      <ViewWithInnerBorder
        borderColor={isHighlighted ? theme.iconPrimary : theme.borderWhite10}
        borderWidth={isHighlighted ? 2 : 1}
        borderRadius={RADIUS}
      >
        <UpperPicture uri={usePictureAddress(item.imageUrl)} {...styles.picture} />
      </ViewWithInnerBorder>
      {/* A line under the text would cut through the emoji. */}
      <View style={hasEmoji && {borderBottomWidth: 1, borderColor: theme.textPrimary}}>
        <CustomText
          text={label}
          type={EText.SubHeadMedium}
          color={theme.textPrimary}
          numberOfLines={2}
          addStyles={[fixed.label, !hasEmoji && fixed.underlined]}
        />
      </View>
    </PressableScale>
  );
}

const RADIUS = 8;
const GAP = 8;

const getPictureHeight = () => horizontalScale(146);

/** With two lines below the picture. */
export const getAwardCardHeight = () => getPictureHeight() + GAP + fontSize(2 * 20) + 1;

const fixed = StyleSheet.create({
  label: {textAlign: 'center'},
  underlined: {textDecorationLine: 'underline'},
});

const createStyles = () =>
  StyleSheet.create({
    card: {alignItems: 'center', gap: GAP, width: horizontalScale(256)},
    picture: {width: horizontalScale(256), height: getPictureHeight(), borderRadius: RADIUS},
  });
