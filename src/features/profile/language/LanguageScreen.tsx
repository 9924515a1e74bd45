import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {languages} from '#/core/languages/languages';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {TitledScreen} from '#/ui/screens/TitledScreen';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {RadioMark} from './RadioMark';
import {useLanguageSelection} from './useLanguageSelection';

/** The language of the whole app; each is called by its own name. */
export function LanguageScreen() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {selectedLanguage, isApplying, onPress, onPressIn, onPressOut} = useLanguageSelection();
  return (
    <TitledScreen
      title={t('language')}
      testID="language_screen"
      backButtonTestID="language_close_btn"
      accessibilityRole="radiogroup"
      contentStyle={styles.list}
    >
      {languages.map(({key, title}) => {
        const isSelected = key === selectedLanguage;
        return (
          <PressableScale
            key={key}
            testID={`language_item_${key}${isSelected ? '_selected' : ''}`}
            accessibilityRole="radio"
            accessibilityLabel={title}
            accessibilityState={{checked: isSelected}}
            hitSlop={10}
            style={styles.row}
            onPress={() => onPress(key)}
            onPressIn={onPressIn}
            onPressOut={onPressOut}
          >
            <CustomText text={title} type={EText.Title4Bold} color={theme.textPrimary} />
            <RadioMark isSelected={isSelected} isBusy={isApplying} />
          </PressableScale>
        );
      })}
    </TitledScreen>
  );
}

const createStyles = () =>
  StyleSheet.create({
    list: {gap: verticalScale(20), padding: horizontalScale(20)},
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  });
