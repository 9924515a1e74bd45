import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {type CSSTransitionProperties, useReducedMotion} from 'react-native-reanimated';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {PlayIconBanner} from '#/assets/icons/PlayIconBanner';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {EpisodeLine} from '#/features/library/myList/EpisodeLine';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {easeInOutQuad} from '#/ui/motion/easings';
import {durations} from '#/ui/motion/motion';
import {ownLayout} from '#/ui/styles/ownLayout';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {CustomText} from '#/ui/text/CustomText';

import {TILE_HEIGHT, TILE_SIDE} from './tileSizes';

const GROUND = {
  colors: ['rgba(10, 4, 79, 0.90)', 'rgba(108, 100, 203, 0.90)'],
  start: {x: 0, y: 0.5},
  end: {x: 1, y: 0.5},
};
const POSTER = {width: 54, height: TILE_HEIGHT};
/** The poster is as large as in the collapsed tile, and drawn smaller. */
const EXPANDED = {width: 240, height: 72, poster: {x: -1, y: -4.5, scale: 40 / 54, borderRadius: 2.7}};
const COLLAPSED = {...POSTER, poster: {x: 0, y: 0, scale: 1, borderRadius: 8}};
const TEXTS_LEFT = 58;
const ease = {transitionTimingFunction: easeInOutQuad};
const transitions: Record<string, CSSTransitionProperties> = {
  tile: {
    ...ease,
    transitionProperty: ['width', 'height', 'opacity'],
    transitionDuration: [600, 800, durations.standard],
  },
  place: {...ease, transitionProperty: 'transform', transitionDuration: 800},
  poster: {...ease, transitionProperty: ['borderRadius', 'transform'], transitionDuration: 800},
  texts: {...ease, transitionProperty: 'opacity', transitionDuration: 300},
};
const FRAME_RADIUS = 8;

type Props = {
  item: SeriesCard;
  isVisible: boolean;
  isExpanded: boolean;
  onPress: () => void;
  onSkip: () => void;
};

/** Says what it offers while it is expanded; then it is a small poster that can be closed. */
export function ContinueTile({item, isVisible, isExpanded, onPress, onSkip}: Props) {
  const {t} = useTranslation();
  const {bottomInset} = useNavigationBarInset();
  const {horizontal: unit} = useLayoutScale();
  const {width, height, poster} = isExpanded ? EXPANDED : COLLAPSED;

  const changes = useReducedMotion() ? undefined : transitions;
  return (
    <View
      style={[
        styles.overlay,
        {bottom: bottomInset + TILE_SIDE, width: EXPANDED.width * unit, height: COLLAPSED.height * unit},
      ]}
    >
      <Animated.View
        aria-hidden={!isVisible}
        style={[
          {pointerEvents: isVisible ? 'auto' : 'none', opacity: isVisible ? 1 : 0},
          {width: width * unit, height: height * unit},
          changes?.tile,
        ]}
      >
        <PressableScale
          testID="continue_watching_tile"
          accessibilityLabel={`${t('sectionsContinueWatching')}: ${item.name}`}
          focusEnabled={isVisible}
          focusRingRadius={FRAME_RADIUS}
          hoverOpacity={1}
          style={styles.press}
          onPress={onPress}
        >
          <GradientView {...GROUND} style={styles.frame}>
            <Animated.View
              style={[
                styles.place,
                {width: POSTER.width * unit, height: POSTER.height * unit},
                {transform: [{translateX: poster.x * unit}, {translateY: poster.y * unit}]},
                changes?.place,
              ]}
            >
              <Animated.View
                style={[
                  styles.poster,
                  {borderRadius: poster.borderRadius, transform: [{scale: poster.scale}]},
                  changes?.poster,
                ]}
              >
                <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.fill} />
              </Animated.View>
              <View style={styles.play}>
                <PlayIconBanner width={24} color={theme.iconPrimary} />
              </View>
            </Animated.View>
            <Animated.View
              style={[
                styles.texts,
                {left: TEXTS_LEFT * unit, width: (EXPANDED.width - TEXTS_LEFT - 8) * unit},
                {opacity: isExpanded ? 1 : 0},
                changes?.texts,
              ]}
            >
              <CustomText
                text={t('sectionsContinueWatching')}
                type={EText.Caption3Medium}
                color={theme.textSecondary}
                numberOfLines={1}
              />
              <CustomText
                text={item.name}
                type={EText.SubHeadBold}
                color={theme.textPrimary}
                numberOfLines={1}
              />
              <EpisodeLine series={item} />
            </Animated.View>
            <View style={styles.border} />
          </GradientView>
        </PressableScale>
        {!isExpanded && (
          <PressableScale
            testID="continue_watching_tile_close"
            accessibilityLabel={t('close')}
            focusEnabled={isVisible}
            focusRingRadius={styles.close.borderRadius}
            hitSlop={10}
            style={styles.close}
            onPress={onSkip}
          >
            <CrossIcon width={12} color={theme.iconPrimary} />
          </PressableScale>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...ownLayout,
    position: 'absolute',
    right: TILE_SIDE,
    zIndex: 100,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  press: {height: '100%', borderRadius: FRAME_RADIUS, overflow: 'hidden'},
  frame: {
    flex: 1,
    justifyContent: 'center',
    borderRadius: FRAME_RADIUS,
    overflow: 'hidden',
  },
  place: {position: 'absolute', top: 0, left: 0},
  poster: {flex: 1, overflow: 'hidden'},
  fill: {width: '100%', height: '100%'},
  play: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  texts: {position: 'absolute', gap: 1},
  border: {
    ...StyleSheet.absoluteFill,
    borderRadius: FRAME_RADIUS,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.1)',
    pointerEvents: 'none',
  },
  close: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(102, 104, 112, 0.9)',
  },
});
