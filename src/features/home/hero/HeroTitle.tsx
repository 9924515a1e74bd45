import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {getTextShadow} from '#/platform/text/textShadow';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type HeroLayout} from './heroLayout';

/** At most, of a low hero's height. */
const LOGO_SHARE = 0.26;

type Props = {item: SeriesCard; squareMode: boolean; layout: HeroLayout};

/** The series' own lettering; its name where there is none in the viewer's language. */
export function HeroTitle({item, squareMode, layout}: Props) {
  const styles = useStyles(createStyles, layout);
  const {isWide} = layout;
  const {name, logoUrl} = item;
  const [failedUrl, setFailedUrl] = useState('');
  if (logoUrl && logoUrl !== failedUrl && !squareMode) {
    return (
      <Image
        source={logoUrl}
        alt={name}
        contentFit="contain"
        contentPosition={isWide ? 'left bottom' : 'bottom'}
        style={styles.logo}
        onError={() => setFailedUrl(logoUrl)}
      />
    );
  }
  return (
    <CustomText
      text={name}
      type={
        squareMode ? EText.Title1Bold : isWide ? EText.ExtraLargeTitle2ExtraBold : EText.LargeTitle1ExtraBold
      }
      color={theme.textOnColor}
      numberOfLines={3}
      textBreakStrategy="balanced"
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      addStyles={[styles.title, !isWide && styles.centered, !squareMode && typography.textTransformUppercase]}
    />
  );
}

const createStyles = ({isWide, height}: HeroLayout) =>
  StyleSheet.create({
    logo: {
      width: horizontalScale(isWide ? 300 : 260),
      height: isWide ? Math.min(verticalScale(132), height * LOGO_SHARE) : verticalScale(116),
    },
    title: getTextShadow({color: 'rgba(0, 0, 0, 0.4)', radius: 12}),
    centered: {textAlign: 'center', marginHorizontal: horizontalScale(8)},
  });
