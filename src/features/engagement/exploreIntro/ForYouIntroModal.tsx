import {Image} from 'expo-image';
import {use, useEffect, useEffectEvent, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useQuestion} from '#/analytics/hooks/useQuestion';
import collage from '#/assets/pictures/PostersBg2.webp';
import phoneScreen from '#/assets/pictures/ShortsOnboardingPhoneScreen.webp';
import {EText} from '#/core/constants/enumerations/EText';
import {useAppDispatch} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type LaunchModalProps} from '#/navigation/modals/LaunchModal';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {setCurrentTab} from '#/state/app/appSlice';
import {setHasShownForYouIntro} from '#/state/profile/userSlice';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {evenWhenReduced} from '#/ui/motion/springs';
import {AsideContext} from '#/ui/sheets/AsideContext';
import {PROMPT_GROUND} from '#/ui/sheets/promptGround';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useLaunchSheet} from '../frame/useLaunchSheet';
import {createStyles} from './exploreIntroStyles';

const ID = 'Explore_onboarding';
const AUTO_START_MS = 6000;
const MOTION = {duration: 450, easing: Easing.out(Easing.cubic)};

const HERO_GLOW_GRADIENT = ['rgba(114, 8, 223, 0)', 'rgba(114, 8, 223, 0.35)', 'rgba(114, 8, 223, 0.9)'];
const HERO_GLOW_LOCATIONS = [0.35, 0.68, 1];
const CTA_FILL_GRADIENT = ['#1028FF', '#2B009F'];
const LEFT = {x: 0, y: 0.5};
const RIGHT = {x: 1, y: 0.5};

/** Introduces the feed of clips and goes there: by its button, or by itself when the button has filled. */
export function ForYouIntroModal({isOpen, onClose}: LaunchModalProps) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const dispatch = useAppDispatch();
  const {width, height} = useDimensions();
  const styles = useStyles(createStyles, width, height, useSafeAreaInsets().bottom);
  const {sheet, close} = useLaunchSheet(isOpen);
  const progress = useSharedValue(0);
  const fillStyle = useAnimatedStyle(() => ({transform: [{scaleX: progress.value}]}));
  const question = useQuestion({id: ID});
  const place = useRef('Home');
  const isAnswered = useRef(false);

  function goToExplore(option: 'auto' | 'open') {
    if (isAnswered.current) return;
    isAnswered.current = true;
    question.answer({place: place.current, option});
    AnalyticsModule.getInstance().logEvent('section_shown', {place: place.current, id: 'Explore'});
    close();
    dispatch(setCurrentTab('Explore'));
    Navigation.navigate({routeName: Tabs.ROOT, params: {screen: Tabs.EXPLORE}});
  }

  const handleOpened = useEffectEvent(() => {
    place.current = Navigation.getCurrentRouteName() ?? 'Home';
    isAnswered.current = false;
    dispatch(setHasShownForYouIntro(true));
    question.show({place: place.current, option: 'auto/open'});
  });
  const startByItself = useEffectEvent(() => goToExplore('auto'));

  useEffect(() => {
    if (isOpen) handleOpened();
  }, [isOpen]);
  // A link leads past it: nobody is taken away from what they have opened, or the moment they return.
  const isInFront = !use(AsideContext) && isOpen;
  useEffect(() => {
    if (!isInFront) return;
    progress.set(0);
    progress.set(withTiming(1, {duration: AUTO_START_MS, easing: Easing.linear, ...evenWhenReduced}));
    return clock.after(AUTO_START_MS, () => startByItself());
  }, [isInFront, progress]);

  return (
    <PromptSheet
      ref={sheet}
      title={t('shortsOnboardingTitle')}
      isBlocking
      backdropOpacity={0.7}
      motion={MOTION}
      testID="explore_intro_modal"
      onDismiss={onClose}
    >
      <View style={styles.rim} />
      <View style={styles.card}>
        <View style={styles.hero}>
          <Image source={collage} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
          <GradientView
            colors={HERO_GLOW_GRADIENT}
            locations={HERO_GLOW_LOCATIONS}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <GradientView colors={PROMPT_GROUND} style={styles.body}>
          <CustomText
            text={t('shortsOnboardingTitle')}
            type={EText.Title1SemiBold}
            color={theme.textOnColor}
            addStyles={styles.text}
          />
          <CustomText
            text={t('shortsOnboardingSubtitle')}
            type={EText.HeadlineRegular}
            color={theme.textGray80}
            addStyles={styles.subtitle}
          />
          <PressableScale
            testID="explore_intro_start_btn"
            accessibilityLabel={t('getStarted')}
            style={styles.button}
            onPress={() => goToExplore('open')}
          >
            <Animated.View style={[styles.fill, fillStyle]}>
              <GradientView
                colors={CTA_FILL_GRADIENT}
                start={LEFT}
                end={RIGHT}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
            <CustomText text={t('getStarted')} type={EText.Title4Bold} color={theme.textOnColor} />
          </PressableScale>
        </GradientView>
      </View>
      <Image source={phoneScreen} alt="" contentFit="contain" style={styles.picture} />
    </PromptSheet>
  );
}
