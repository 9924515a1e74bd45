import {Image} from 'expo-image';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {CustomText} from '#/ui/text/CustomText';

import {type CardStyles} from './cardLayout';

const FADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.85)'];

type Props = {
  series: RecommendedSeries;
  /** One line below the card. */
  meta: string;
  styles: CardStyles;
  testID: string;
  /** The keyboard stands on it. */
  isHighlighted: boolean;
  onPress: () => void;
  /** Lies below the series' title. */
  children?: ReactNode;
};

/** A series as a large card. Where its title is a picture of its own, that stays above what plays in the card. */
export function CardPage({series, meta, styles, testID, isHighlighted, onPress, children}: Props) {
  const {name, coverUrl, clearCover, logoUrl, coverBlurHash} = series;
  const [lostLogo, setLostLogo] = useState<string>();
  const hasLogo = Boolean(logoUrl && clearCover) && logoUrl !== lostLogo;
  const {borderRadius} = StyleSheet.flatten(styles.card);
  return (
    <View style={styles.page}>
      <PressableScale
        testID={testID}
        accessibilityLabel={name}
        // The carousel around it has the keyboard's focus.
        focusEnabled={false}
        activeScale={0.98}
        hoverOpacity={1}
        focusRingRadius={borderRadius as number}
        onPress={onPress}
      >
        <ViewWithInnerBorder
          style={styles.card}
          borderColor={isHighlighted ? theme.iconPrimary : theme.borderWhite10}
          borderWidth={isHighlighted ? 2 : 1}
          borderRadius={borderRadius as number}
        >
          <PosterImage
            uri={hasLogo ? clearCover : coverUrl}
            blurHash={coverBlurHash}
            style={StyleSheet.absoluteFill}
          />
          {children}
          {hasLogo && (
            <>
              <GradientView colors={FADE} style={styles.fade} />
              <Image
                source={logoUrl}
                alt={name}
                contentFit="contain"
                style={styles.logo}
                onError={() => setLostLogo(logoUrl)}
              />
            </>
          )}
        </ViewWithInnerBorder>
      </PressableScale>
      <CustomText
        text={meta}
        type={EText.CaptionMedium}
        color="rgba(255, 255, 255, 0.7)"
        numberOfLines={1}
        addStyles={styles.meta}
      />
    </View>
  );
}
