import {useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {PlayIconBanner} from '#/assets/icons/PlayIconBanner';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {SaveToMyListButton} from '#/features/library/myList/SaveToMyListButton';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {isLowWindow} from '../isLowWindow';
import {RecommendedSeriesCarousel} from '../preview/RecommendedSeriesCarousel';
import {SeriesInfoBlock} from '../preview/SeriesInfoBlock';
import {StepScreen} from '../steps/StepScreen';
import {StepSheet} from '../steps/StepSheet';
import {type RecommendationSheetKind} from './sheetKinds';
import {useRecommendationSheet} from './useRecommendationSheet';

type Props = {kind: RecommendationSheetKind; isOpen: boolean};

/** Other series, each with its preview, over the player. Who closes the sheet leaves the player. */
export function RecommendationSheet({kind, isOpen}: Props) {
  const {t} = useTranslation();
  const {height} = useDimensions();
  const {isLow, cardHeight, ...styles} = useStyles(createStyles, height);
  const sheet = useRef<ModalHandle>(null);
  useEffect(() => {
    if (isOpen) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isOpen]);
  const {recommendedSeries, selected, title, play, select, reportMyList, skip} = useRecommendationSheet(kind);
  const info = <SeriesInfoBlock series={selected} />;
  return (
    <StepSheet ref={sheet} title={t(title.title, title.additional)} onClosing={skip}>
      <StepScreen
        testID={kind.analyticsId}
        background={<GradientView {...SHADE} style={StyleSheet.absoluteFill} />}
        header={
          <View style={styles.header}>
            {isLow && info}
            <CloseCross
              testID="recommended_series_close"
              style={styles.close}
              onPress={() => sheet.current?.dismiss()}
            />
          </View>
        }
        footer={[
          <Button
            key="play"
            testID="recommended_series_play"
            text={t('postPlayPlaySeries')}
            icon={<PlayIconBanner width={16} />}
            onPress={() => play('play')}
          />,
          <SaveToMyListButton
            key="my list"
            testID="recommended_series_my_list"
            width="100%"
            videoId={selected?.videoId}
            seriesName={selected?.name}
            place={kind.place}
            onPress={reportMyList}
          />,
        ]}
      >
        {!isLow && (
          <CustomText
            text={t(title.title, title.additional)}
            type={EText.LargeTitle2Bold}
            color={theme.textOnColor}
            textBreakStrategy="balanced"
            addStyles={styles.title}
          />
        )}
        <RecommendedSeriesCarousel
          testIDPrefix="recommended_series"
          data={recommendedSeries}
          cardHeight={cardHeight}
          isScreenFocused={isOpen}
          onSnapToActiveItem={({videoId}) => select(videoId)}
          navigateToRecommendedSeries={({isTriggeredOnVideoEnd}) =>
            play(isTriggeredOnVideoEnd ? 'autoplay' : 'play')
          }
        />
        {!isLow && info}
      </StepScreen>
    </StepSheet>
  );
}

/** The player shows through in the middle. */
const SHADE = {
  colors: ['rgba(4, 4, 5, 0.9)', 'rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 1)'],
  locations: [0, 0.22, 0.67, 0.9],
};

function createStyles(windowHeight: number) {
  const isLow = isLowWindow(windowHeight);
  return {
    isLow,
    cardHeight: isLow ? windowHeight - verticalScale(56 + 24) - 96 : windowHeight / 2,
    ...StyleSheet.create({
      header: {minHeight: verticalScale(44), justifyContent: 'center'},
      close: {position: 'absolute', top: verticalScale(12), left: horizontalScale(16)},
      title: {marginBottom: verticalScale(20), textAlign: 'center'},
    }),
  };
}
