import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {type LaunchModalProps} from '#/navigation/modals/LaunchModal';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {selectorCurrentTab} from '#/state/app/appSelectors';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PromptModal} from '../frame/PromptModal';
import {NewSeriesCloseButton} from './NewSeriesCloseButton';
import {rememberPremiere, selectPremiereToShow} from './premiereToShow';

const PLACE = 'Daily_First_Visit_Recommendation';

/** Recommends one new series a day. */
export function NewSeriesModalRedesign({isOpen, onClose}: LaunchModalProps) {
  const {t} = useTranslation();
  const [chosen, setChosen] = useState<SeriesRecord>();
  // In the viewer's language, unless that is still to come.
  const series = useAppSelector(state => chosen && (selectorSeriesById(state, chosen.videoId) ?? chosen));

  const question = useQuestion({
    id: PLACE,
    type: 'option',
    place: useAppSelector(selectorCurrentTab),
    text: series?.originalName || series?.name || '',
  });

  const handleShown = useEffectEvent(() => {
    if (series) {
      rememberPremiere(series, getState());
      void dispatch(getSeriesById({seriesId: series.videoId}));
    }
    question.show({option: 'play / skip'});
  });
  // It keeps its series: the choice is another one as soon as it is shown.
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setChosen(selectPremiereToShow(getState()));
  }
  useEffect(() => {
    if (isOpen) handleShown();
  }, [isOpen]);

  function play() {
    if (!series) return;
    question.answer({option: 'play', value: 'play'});
    onClose();
    const params = {series, place: PLACE, fromNewSeriesModal: true};
    clock.after(0, () =>
      Navigation.navigate({routeName: Series.ROOT, params: {screen: Series.PLAYER, params}}),
    );
  }
  function skip() {
    question.answer({option: 'skip', value: 'skip'});
    onClose();
  }

  return (
    <PromptModal title={t('newForYou')} isOpen={isOpen} testID="new_series_modal" onBack={skip}>
      <NewSeriesCard series={series} onPlay={play} />
      <NewSeriesCloseButton isTimerReadyToStart onClose={skip} />
    </PromptModal>
  );
}

function NewSeriesCard({series, onPlay}: {series?: SeriesRecord; onPlay: () => void}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {width, height, isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles, width, height, isLargeScreen);
  return (
    <View style={styles.cover}>
      <PosterImage
        uri={series?.clearCover ?? series?.coverUrl}
        blurHash={series?.coverBlurHash}
        style={StyleSheet.absoluteFill}
      />
      <GradientView colors={SHADE} style={styles.shade} />
      <View style={styles.texts}>
        <View style={[styles.label, {backgroundColor: theme.textAccentPink}]}>
          <CustomText text={t('newForYou')} type={EText.Caption2Bold} color={theme.textOnColor} />
        </View>
        <CustomText
          text={series?.name}
          type={EText.LargeTitle2Bold}
          color={theme.textOnColor}
          numberOfLines={2}
          addStyles={styles.name}
        />
        <Button
          text={t('play')}
          icon={<PlayIcon width={20} color={theme.textInverse} />}
          textColor={theme.textInverse}
          btnColor={theme.bgInverse}
          testID="new_series_modal_play_btn"
          onPress={onPlay}
        />
      </View>
    </View>
  );
}

const SHADE = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0.95)'];

function createStyles(windowWidth: number, windowHeight: number, isLargeScreen: boolean) {
  const width = isLargeScreen
    ? Math.min(windowWidth - horizontalScale(48), horizontalScale(342))
    : windowWidth - horizontalScale(48);
  return StyleSheet.create({
    cover: {
      width,
      // The close button below it stays in view.
      height: isLargeScreen ? Math.min(width * 1.185, windowHeight - 112) : windowHeight * 0.48,
      borderRadius: moderateScale(radii.large),
      overflow: 'hidden',
    },
    shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: '60%'},
    texts: {
      position: 'absolute',
      left: horizontalScale(spacing.screen),
      right: horizontalScale(spacing.screen),
      bottom: verticalScale(spacing.screen),
      alignItems: 'center',
      gap: verticalScale(spacing.medium),
    },
    label: {
      paddingVertical: verticalScale(spacing.tight),
      paddingHorizontal: horizontalScale(spacing.small),
      borderRadius: radii.small,
    },
    name: {textAlign: 'center'},
  });
}
