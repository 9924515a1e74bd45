import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {formatKelvoranReleaseShort} from '#/state/creator/releaseDates';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type KelvoranPlace} from '../series/kelvoranPlaces';
import {type KelvoranSeriesActions} from '../series/useKelvoranSeriesActions';
import {KelvoranBookmarkButton} from './KelvoranBookmarkButton';
import {KelvoranCtaButton} from './KelvoranCtaButton';

const AGE_RATING = '16+';

type Props = {series: SeriesCard; actions: KelvoranSeriesActions; place: KelvoranPlace; isActive?: boolean};

/** What a slide shows, and what can be done with it. */
export function SlideDetails({series, actions, place, isActive = true}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const language = useAppSelector(selectorLanguage);
  const {isReleased, isReminded, toggleReminder, openSeries} = actions;
  const day = isReleased ? '' : formatKelvoranReleaseShort(series, language);
  const premiere = day ? t('premieresOn', {0: day}) : t('comingSoonSentenceCase');
  const facts = [series.tagTitles[0], AGE_RATING, !isReleased && premiere].filter(Boolean).join('  ·  ');
  return (
    <View style={styles.block}>
      <Animated.View key={series.videoId} style={[styles.texts, appears]}>
        <CustomText
          text={series.name}
          type={EText.Title1Bold}
          color={theme.textOnColor}
          numberOfLines={2}
          textBreakStrategy="balanced"
          addStyles={styles.name}
        />
        <CustomText text={facts} type={EText.Caption2Medium} color={theme.textSecondary} numberOfLines={1} />
      </Animated.View>
      <View style={styles.buttons}>
        <KelvoranCtaButton
          kind={isReleased ? 'play' : isReminded ? 'reminded' : 'remind'}
          size="large"
          width={208}
          focusEnabled={isActive}
          testID={`${place}_cta`}
          onPress={isReleased ? openSeries : toggleReminder}
        />
        <KelvoranBookmarkButton
          series={series}
          place={place}
          focusEnabled={isActive}
          testID={`${place}_bookmark`}
        />
      </View>
    </View>
  );
}

const appears = {
  animationName: {from: {opacity: 0}, to: {opacity: 1}},
  animationDuration: durations.slow,
} as const;

const createStyles = () =>
  StyleSheet.create({
    block: {alignItems: 'center', gap: verticalScale(14), paddingHorizontal: horizontalScale(16)},
    texts: {alignItems: 'center', gap: verticalScale(4)},
    name: {textAlign: 'center'},
    buttons: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8)},
  });
