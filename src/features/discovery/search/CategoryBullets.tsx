import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {capitalizeEveryFirstLetter} from '#/ui/format/capitalizeEveryFirstLetter';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useContentSide} from './useContentSide';

/** Above and below a bullet, which is low for a finger. */
const TOUCH_MARGIN = 8;

type BulletProps = {text: string; isActive: boolean; onPress: () => void; testID: string};

export function CategoryBullet({text, isActive, onPress, testID}: BulletProps) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useDimensions().isLargeScreen);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={text}
      accessibilityState={{selected: isActive}}
      hitSlop={{top: TOUCH_MARGIN, bottom: TOUCH_MARGIN}}
      focusRingRadius={styles.bullet.borderRadius}
      focusRingOffset={0}
      style={[styles.bullet, isActive && styles.active]}
      onPress={onPress}
    >
      <CustomText text={text} type={EText.CaptionRegular} color={isActive ? theme.textOnColor : '#9FBFFF'} />
    </PressableScale>
  );
}

type Props = {keys: readonly string[]; activeKey: string; onChoose: (key: string) => void};

/** The categories, side by side. */
export function CategoryBullets({keys, activeKey, onChoose}: Props) {
  const {t} = useTranslation();
  const paddingHorizontal = useContentSide();
  const styles = useStyles(createStyles, useDimensions().isLargeScreen);
  return (
    <SideSwipeArea testID="search_genres_row">
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.row}
        contentContainerStyle={[styles.bullets, {paddingHorizontal, paddingVertical: TOUCH_MARGIN}]}
      >
        {keys.map((key, index) => (
          <CategoryBullet
            key={key}
            text={capitalizeEveryFirstLetter(t(key as TranslationKey))}
            isActive={key === activeKey}
            testID={`${key === activeKey ? 'active_' : ''}search_genres_${index}`}
            onPress={() => onChoose(key)}
          />
        ))}
      </ScrollView>
    </SideSwipeArea>
  );
}

const PILLS = [76, 92, 68, 104, 84];

export function CategoryBulletsSkeleton() {
  const paddingHorizontal = useContentSide();
  const styles = useStyles(createStyles, useDimensions().isLargeScreen);
  return (
    <View style={[styles.bullets, {paddingHorizontal}]}>
      {PILLS.map(width => (
        <View key={width} style={[styles.bullet, styles.pill, {width: horizontalScale(width)}]}>
          <SkeletonLoader />
        </View>
      ))}
    </View>
  );
}

const createStyles = (isLargeScreen: boolean) =>
  StyleSheet.create({
    row: {marginVertical: -TOUCH_MARGIN},
    bullets: {flexDirection: 'row', gap: moderateScale(8)},
    bullet: {
      height: isLargeScreen ? 48 : Math.max(verticalScale(28), fontSize(24)),
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(12),
      borderRadius: moderateScale(16),
      backgroundColor: 'rgba(109, 113, 235, 0.3)',
    },
    active: {backgroundColor: '#4E45FF'},
    pill: {overflow: 'hidden'},
  });
