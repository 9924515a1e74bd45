import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, withFontScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {toCapitals} from '#/ui/format/toCapitals';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {GoldLetters} from './GoldLetters';
import {splitEarlyAccessTitle} from './splitEarlyAccessTitle';

/** The title of the refresh look's early-access row: golden capitals and a plain rest. */
export function EarlyAccessTitle() {
  const {t} = useTranslation();
  const textStyle = useStyles(createTextStyle);
  const {accent, rest, isAccentFirst} = splitEarlyAccessTitle(t('earlyAccessWithTags'));
  const parts = [toCapitals(accent), rest];
  const label = (isAccentFirst ? parts : parts.reverse()).join(' ').trim();
  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={label}
      style={[styles.row, {gap: textStyle.fontSize / 4}, !isAccentFirst && styles.restFirst]}
    >
      <GoldLetters text={toCapitals(accent)} textStyle={textStyle} />
      {rest !== '' && (
        <CustomText
          text={rest}
          type={EText.Title4Bold}
          color={theme.textGray80}
          numberOfLines={1}
          adjustsFontSizeToFit
          addStyles={[textStyle, styles.rest]}
        />
      )}
    </View>
  );
}

const createTextStyle = () => ({
  fontSize: withFontScale(horizontalScale(18)),
  lineHeight: withFontScale(horizontalScale(22)),
  letterSpacing: horizontalScale(-0.46),
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  restFirst: {flexDirection: 'row-reverse', justifyContent: 'flex-end'},
  rest: {flexShrink: 1},
});
