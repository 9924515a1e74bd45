import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {GradientView} from '#/ui/effects/GradientView';
import {CustomText} from '#/ui/text/CustomText';

import {type CardStyles} from './cardLayout';

const FADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.85)'];

type Props = {name: string; logoUrl?: string; styles: CardStyles; onLogoLost: () => void};

/** Low on a card: the title's own lettering, or its text. */
export const CardTitle = ({name, logoUrl, styles, onLogoLost}: Props) => (
  <View style={StyleSheet.absoluteFill}>
    <GradientView colors={FADE} style={styles.fade} />
    {logoUrl ? (
      <Image source={logoUrl} alt={name} contentFit="contain" style={styles.logo} onError={onLogoLost} />
    ) : (
      <CustomText
        text={name}
        type={EText.LargeTitle1Bold}
        color={theme.textOnColor}
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        addStyles={styles.title}
      />
    )}
  </View>
);
