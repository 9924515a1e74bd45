import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CardCloseButton} from '../cards/CardCloseButton';
import {RecommendationInfo} from './RecommendationInfo';

const FOOTER_BOTTOM = 36;
const FADE = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.85)'];

export type TrailerOffer = {
  series: RecommendedSeries;
  place: string;
  onPlay: () => void;
  onMyList: () => void;
};

type Props = {
  offer: TrailerOffer;
  counter: string;
  onClose: () => void;
  /** Of all that they cover at the screen's bottom. */
  onHeight: (height: number) => void;
};

/** What can be done with a trailer, and with its series. */
export function TrailerControls({offer, counter, onClose, onHeight}: Props) {
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, top, bottom);
  return (
    <Animated.View pointerEvents="box-none" entering={FadeIn.duration(200)} style={StyleSheet.absoluteFill}>
      <GradientView colors={FADE} locations={[0, 0.25, 0.55, 1]} style={styles.shade} />
      <View style={styles.header}>
        <CardCloseButton testID="post_play_trailer_close" onPress={onClose} />
        <CustomText text={counter} type={EText.CaptionBold} color={theme.textWhite80} />
      </View>
      <View
        style={styles.footer}
        onLayout={({nativeEvent}) =>
          onHeight(nativeEvent.layout.height + bottom + verticalScale(FOOTER_BOTTOM + 12))
        }
      >
        <CustomText
          text={offer.series.name}
          type={EText.LargeTitle2Bold}
          color={theme.textOnColor}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.5}
        />
        <RecommendationInfo {...offer} />
      </View>
    </Animated.View>
  );
}

const createStyles = (top: number, bottom: number) =>
  StyleSheet.create({
    shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    header: {
      position: 'absolute',
      top: top + verticalScale(12),
      right: horizontalScale(16),
      left: horizontalScale(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      pointerEvents: 'box-none',
    },
    footer: {
      position: 'absolute',
      bottom: bottom + verticalScale(FOOTER_BOTTOM),
      alignSelf: 'center',
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignItems: 'center',
      gap: verticalScale(12),
      paddingHorizontal: horizontalScale(16),
      pointerEvents: 'box-none',
    },
  });
