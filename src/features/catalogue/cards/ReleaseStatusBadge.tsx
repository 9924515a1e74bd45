/*
 * Draws a strip that says whether a series is in early access or released, with the release day
 * beside it when there is one. isPrePremiere decides the gradient, the label's text and the
 * label's colour together. The day comes from formatReleaseDay, in the language held in the store.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {GradientView} from '#/ui/effects/GradientView';
import {toCapitals} from '#/ui/format/toCapitals';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {formatReleaseDay} from '../releases/formatReleaseDay';

/**
 * Start and end share their x, so the colours run straight down.
 */
const EARLY_ACCESS = {
  colors: ['#F99202', '#FFBE0A'],
  start: {x: 0.85, y: 0},
  end: {x: 0.85, y: 1},
};
/**
 * A single colour and no direction: the strip is filled evenly.
 */
const RELEASED = {colors: ['#4500FF']};

/**
 * Without isPrePremiere the strip reads as released.
 */
type Props = {releaseDate?: string; isPrePremiere?: boolean};

/** The strip at the top of a premiere's card. */
export function ReleaseStatusBadge({releaseDate, isPrePremiere = false}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  // Reading the language from the store makes the strip render again when it changes. With no day
  // the darker box is left out, and the strip is as wide as its label needs.
  const day = formatReleaseDay(releaseDate, useAppSelector(selectorLanguage));
  return (
    <GradientView {...(isPrePremiere ? EARLY_ACCESS : RELEASED)} style={styles.strip}>
      <CustomText
        text={toCapitals(t(isPrePremiere ? 'universalOfferEarlyAccessTitle' : 'released'))}
        type={EText.Caption4SemiBold}
        font={EFont.Caption5SemiBold}
        color={isPrePremiere ? theme.textInverse : theme.textOnColor}
        addStyles={styles.label}
      />
      {day && (
        <View style={styles.date}>
          <CustomText
            text={day}
            type={EText.Caption4SemiBold}
            font={EFont.Caption5SemiBold}
            color={theme.textOnColor}
            addStyles={typography.textTransformUppercase}
          />
        </View>
      )}
    </GradientView>
  );
}

/**
 * Label and date have 16 at their outer sides and 8 where they meet, so their words stand 16
 * apart. The strip's overflow cuts the gradient to the rounded lower corners; the upper ones stay
 * square.
 */
const createStyles = () =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomLeftRadius: 8,
      borderBottomRightRadius: 8,
      overflow: 'hidden',
    },
    label: {
      paddingVertical: verticalScale(3),
      paddingRight: horizontalScale(8),
      paddingLeft: horizontalScale(16),
    },
    date: {
      paddingVertical: verticalScale(3),
      paddingRight: horizontalScale(16),
      paddingLeft: horizontalScale(8),
      borderBottomRightRadius: 8,
      backgroundColor: 'rgba(4, 4, 5, 0.5)',
    },
  });
