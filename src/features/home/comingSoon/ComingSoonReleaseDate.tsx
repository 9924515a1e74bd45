import {useTranslation} from 'react-i18next';
import {PixelRatio, StyleSheet, View} from 'react-native';

import {LongArrowIconSvg} from '#/assets/icons/LongArrowIconSvg';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {formatReleaseDay} from '#/features/catalogue/releases/formatReleaseDay';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** When it comes, with an arrow towards the next one. */
export function ComingSoonReleaseDate({releaseDate}: {releaseDate?: string}) {
  const {t} = useTranslation();
  const {arrow, ...styles} = useStyles(createStyles);
  const language = useAppSelector(selectorLanguage);
  const day = formatReleaseDay(releaseDate, language);
  return (
    <View style={styles.row}>
      <CustomText
        text={day ?? t('stayTunedV2')}
        type={day || language === ELanguage.English ? EText.Caption2Medium : EText.Caption4Medium}
        color={theme.textOnColor}
        numberOfLines={1}
        adjustsFontSizeToFit
        addStyles={styles.text}
      />
      <View style={styles.arrowBox}>
        <LongArrowIconSvg {...arrow} />
      </View>
    </View>
  );
}

const createStyles = () => ({
  arrow: {width: horizontalScale(140), height: verticalScale(16)},
  ...StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: verticalScale(8),
      paddingHorizontal: horizontalScale(8),
    },
    text: {flexShrink: 1, marginRight: horizontalScale(4)},
    // A narrow one cuts the arrow's shaft.
    arrowBox: {
      flex: 1,
      alignItems: 'flex-end',
      height: PixelRatio.roundToNearestPixel(verticalScale(16)),
      overflow: 'hidden',
    },
  }),
});
