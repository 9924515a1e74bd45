import {useRef, useState} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectTagTitles} from '#/features/catalogue/tags/tagTitles';
import {selectorTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {isLowWindow} from '#/features/postplay/isLowWindow';
import {GlowBackground} from '#/features/postplay/picture/GlowBackground';
import {RecommendedSeriesCarousel} from '#/features/postplay/preview/RecommendedSeriesCarousel';
import {StepScreen} from '#/features/postplay/steps/StepScreen';
import {selectorIsLoadingModalVisible} from '#/state/app/appSelectors';
import {selectorOnboardingSeriesWithLateAttribution} from '#/state/library/recommendedSeriesSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {MonetizationButton} from '#/ui/effects/MonetizationButton';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {leaveWithoutSeries, navigateAfterOnboarding} from '../exit/onboardingExit';
import {useHeldSeries} from './useHeldSeries';

const SHOWN_TAGS = 2;

const QUESTION = {id: 'ob_select', type: 'option', place: 'onboarding'};
const getText = (series: RecommendedSeries | undefined) => series?.originalName || series?.name;

/** Offers the first series. Whatever is pressed here ends onboarding. */
export function SelectSeriesScreenV2() {
  useHeldSeries();
  const {t} = useTranslation();
  const {height} = useDimensions();
  const isLow = isLowWindow(height);
  const styles = useStyles(createStyles, isLow);
  const dispatch = useAppDispatch();
  const offered = useAppSelector(selectorOnboardingSeriesWithLateAttribution);
  const isFocused = useIsFocused();
  const isCovered = useAppSelector(selectorIsLoadingModalVisible);
  const [current, setCurrent] = useState<RecommendedSeries>();
  const question = useQuestion(QUESTION);
  const shownIds = useRef(new Set<string>());
  const titles = useAppSelector(selectTagTitles);
  const tags = useAppSelector(state => selectorTagsByIds(state, current?.tags?.slice(0, SHOWN_TAGS)));

  function show(series: RecommendedSeries) {
    setCurrent(series);
    if (!shownIds.current.has(series.videoId)) question.show({text: getText(series), option: 'play / skip'});
    shownIds.current.add(series.videoId);
  }
  function start(index: number, option: 'play' | 'autoplay') {
    const series = offered[index];
    if (!series) return;
    question.answer({text: getText(series), option, place_id: String(index + 1)});
    // Whoever has seen the whole preview goes on with the first episode.
    dispatch(navigateAfterOnboarding(series, index, option === 'autoplay' ? 1 : undefined));
  }
  function close() {
    question.answer({text: getText(current), option: 'skip'});
    dispatch(leaveWithoutSeries());
  }

  const title = (
    <CustomText
      role="heading"
      text={t('recommendedSeries')}
      type={isLow ? EText.Title3Bold : EText.LargeTitle1ExtraBold}
      color={theme.textOnColor}
      addStyles={styles.centered}
    />
  );
  return (
    <StepScreen
      testID="ob_select"
      background={<GlowBackground look="still" />}
      header={
        <View style={styles.header}>
          {isLow && title}
          <PressableScale
            testID="ob_select_close"
            accessibilityLabel={t('close')}
            hitSlop={8}
            style={styles.close}
            onPress={close}
          >
            <CrossIcon width={24} color={theme.iconPrimary} />
          </PressableScale>
        </View>
      }
      footer={
        <MonetizationButton
          testID="ob_select_play"
          text={t('play')}
          disabled={offered.length === 0}
          type={EText.Title4Bold}
          textColor={theme.textOnColor}
          sizes={PLAY_SIZES}
          addStyles={styles.play}
          onPress={() =>
            start(
              offered.findIndex(({videoId}) => videoId === current?.videoId),
              'play',
            )
          }
        />
      }
      onBack={isFocused ? close : undefined}
    >
      {!isLow && title}
      {!isLow && (
        <CustomText
          text={t('selectSeriesDescription')}
          type={EText.CaptionRegular}
          color={theme.textSecondary}
          addStyles={[styles.centered, styles.description]}
        />
      )}
      <RecommendedSeriesCarousel
        data={offered}
        testIDPrefix="ob_select"
        cardHeight={height * (isLow ? 0.45 : 0.5)}
        isScreenFocused={isFocused && !isCovered}
        onSnapToActiveItem={show}
        navigateToRecommendedSeries={({index, isTriggeredOnVideoEnd}) =>
          start(index, isTriggeredOnVideoEnd ? 'autoplay' : 'play')
        }
      />
      <CustomText
        testID="ob_select_series_name"
        text={current?.name}
        type={EText.Title3Bold}
        color={theme.textOnColor}
        numberOfLines={2}
        addStyles={[styles.centered, styles.name]}
      />
      <View style={styles.tags}>
        <CustomText
          text={tags.flatMap(({tagId}) => titles.get(tagId) ?? []).join('  •  ')}
          type={EText.SubHeadMedium}
          color={theme.textSecondary}
          numberOfLines={1}
        />
      </View>
    </StepScreen>
  );
}

const PLAY_SIZES = {width: 335, height: 48};

const createStyles = (isLow: boolean) =>
  StyleSheet.create({
    header: {height: verticalScale(36), justifyContent: 'flex-end'},
    close: {position: 'absolute', bottom: 0, left: horizontalScale(16)},
    centered: {textAlign: 'center'},
    description: {marginTop: verticalScale(6), marginBottom: verticalScale(20)},
    name: {marginTop: verticalScale(isLow ? 8 : 16)},
    tags: {maxWidth: '76%', minHeight: verticalScale(22), marginTop: verticalScale(4)},
    play: {alignSelf: 'center'},
  });
