import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LeftArrowIcon} from '#/assets/icons/LeftArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Navigation} from '#/navigation/Navigation';
import {PressableScale} from '#/ui/controls/PressableScale';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useContentSide} from './useContentSide';

export function SearchHeader() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {horizontal} = useLayoutScale();
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  return (
    <>
      <HeaderImageGradient shouldCutHeader />
      <View style={[styles.row, {paddingHorizontal: useContentSide()}]}>
        <PressableScale
          testID="search_back_btn"
          accessibilityLabel="search_back_btn"
          hitSlop={10}
          style={styles.back}
          onPress={() => Navigation.goBack()}
        >
          <LeftArrowIcon width={18 * horizontal} color={theme.iconPrimary} />
        </PressableScale>
        <CustomText
          text={t('search')}
          type={EText.Title1Bold}
          color={theme.textPrimary}
          testID="search_screen_title"
        />
        <View style={styles.back} />
      </View>
    </>
  );
}

const createStyles = (safeTop: number) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: safeTop + verticalScale(16),
    },
    back: {width: 48, height: 48, justifyContent: 'center'},
  });
