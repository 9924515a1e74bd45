import {Image} from 'expo-image';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {getExclusiveSeriesTextData} from '#/analytics/remoteConfig/remoteConfigGetters';
import PostersBg3 from '#/assets/pictures/PostersBg3.webp';
import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, isMultiWindowHeight, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectTagTitles} from '#/features/catalogue/tags/tagTitles';
import {selectorOnboardingSeriesWithLateAttribution} from '#/state/library/recommendedSeriesSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {atMoments} from './keyframes';
import {useCurtainRun} from './useCurtainRun';

const TIMES = {prepares: 2_400, handsOver: 2_400, lowers: 3_800};
const BAR_MS = 2_999;
const SERIES_COUNT = 50;

const hidden = {opacity: 0};
const shown = {opacity: 1};
const FILLING = atMoments(BAR_MS, [
  [0, {transform: [{translateX: '-100%'}]}],
  [BAR_MS, {transform: [{translateX: '0%'}]}],
]);
const KIND_MOMENTS = [
  atMoments(TIMES.lowers, [
    [0, shown],
    [800, shown],
    [1_400, hidden],
    [3_800, hidden],
  ]),
  atMoments(TIMES.lowers, [
    [0, hidden],
    [1_400, hidden],
    [1_600, shown],
    [2_000, shown],
    [2_600, hidden],
    [3_800, hidden],
  ]),
  atMoments(TIMES.lowers, [
    [0, hidden],
    [2_400, hidden],
    [2_600, shown],
    [3_200, shown],
    [3_800, hidden],
  ]),
];

/** The curtain with the kinds of series that are being picked. */
export function LoadingModalV2({isFull}: {isFull: boolean}) {
  useCurtainRun(TIMES);
  const {t} = useTranslation();
  const {width, height, isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles, width, height, isLargeScreen, useSafeAreaInsets().bottom);
  const kinds = useKinds();
  const facts = [
    ['35', t('languages')],
    [t('release'), t('everyWeek')],
    [`${getExclusiveSeriesTextData().seriesCount || SERIES_COUNT}+`, t('exclusiveShows')],
  ] as const;
  return (
    <View style={styles.ground}>
      <GradientView colors={LIGHT} style={styles.light} />
      <View style={styles.picture}>
        <Image source={PostersBg3} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
        <GradientView colors={FADE} style={StyleSheet.absoluteFill} />
      </View>
      <CustomText
        text={t('matchWithTheBestRecommendations')}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        textBreakStrategy="balanced"
        addStyles={styles.title}
      />
      <View style={styles.bottom}>
        <View style={styles.kinds}>
          {KIND_MOMENTS.map((moments, index) => (
            <Animated.View key={index} style={[styles.kind, moments]}>
              <CustomText text={kinds[index]} type={EText.Title1ExtraBold} color={theme.textWhite80} />
            </Animated.View>
          ))}
        </View>
        <View style={styles.track}>
          <Animated.View style={[styles.fill, !isFull && FILLING]} />
        </View>
        <View style={styles.facts}>
          {facts.map(([value, label]) => (
            <View key={label} style={styles.fact}>
              <CustomText text={value} type={EText.HeadlineBold} color={theme.textPrimary} />
              <CustomText
                text={label}
                type={EText.Caption2Regular}
                color={theme.textTertiary}
                addStyles={styles.centered}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/** What the series that the pick will offer are about. */
function useKinds() {
  const offered = useAppSelector(selectorOnboardingSeriesWithLateAttribution);
  const titles = useAppSelector(selectTagTitles);
  return [...new Set(offered.flatMap(({tags = []}) => tags.flatMap(tag => titles.get(tag) ?? [])))];
}

const GROUND = '#000018';
const LIGHT = ['rgba(69, 0, 255, 0.55)', 'rgba(69, 0, 255, 0.16)', 'rgba(0, 0, 24, 0)'];
const FADE = [GROUND, 'rgba(0, 0, 24, 0.72)', GROUND];

function createStyles(width: number, height: number, isLarge: boolean, safeBottom: number) {
  const isShort = isMultiWindowHeight(height);
  const barWidth = Math.min(width, CONTROL_MAX_WIDTH) - horizontalScale(80);
  const titleHeight = 2 * verticalScale(34);
  const titleTop = Math.min(verticalScale(250), height / 2 - titleHeight - verticalScale(16));
  const pictureRoom = Math.max(height - titleTop - titleHeight, verticalScale(24));
  return StyleSheet.create({
    ground: {flex: 1, backgroundColor: GROUND, overflow: 'hidden'},
    light: {position: 'absolute', top: 0, left: 0, right: 0, height: height / 2},
    picture: {
      position: 'absolute',
      bottom: 0,
      alignSelf: 'center',
      width,
      height: Math.min(isLarge ? height * 0.42 : width - verticalScale(20), pictureRoom),
    },
    title: {marginTop: titleTop, paddingHorizontal: horizontalScale(24), textAlign: 'center'},
    bottom: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: height / 2,
      justifyContent: 'flex-end',
    },
    kinds: {flex: 1},
    kind: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: verticalScale(isShort ? 8 : 65),
      minHeight: verticalScale(60),
      alignItems: 'center',
      justifyContent: 'center',
      // While the curtain fades, their motion is over.
      ...hidden,
    },
    track: {
      alignSelf: 'center',
      width: barWidth,
      height: verticalScale(6),
      marginBottom: verticalScale(isShort ? 8 : 40),
      borderRadius: 99,
      backgroundColor: '#7C9EF5',
      overflow: 'hidden',
    },
    fill: {flex: 1, borderRadius: 99, backgroundColor: theme.bgAccent},
    facts: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      flexDirection: 'row',
      justifyContent: 'space-around',
      marginBottom: safeBottom + (isShort ? 8 : 20),
    },
    fact: {flex: 1, alignItems: 'center', paddingHorizontal: 4},
    centered: {textAlign: 'center'},
  });
}
