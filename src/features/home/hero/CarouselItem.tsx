import {useTranslation} from 'react-i18next';
import {Pressable, View} from 'react-native';
import {type SharedValue, useSharedValue} from 'react-native-reanimated';

import {PlayIconBanner} from '#/assets/icons/PlayIconBanner';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {openSeries} from '#/navigation/openSeries';
import {Loader} from '#/ui/controls/Loader';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomeLook} from '../frame/useHomeLook';
import {getAmbientColor} from './ambientColor';
import {createItemStyles} from './carouselItemStyles';
import {CarouselItemTags} from './CarouselItemTags';
import {HeroExclusiveBadge} from './HeroExclusiveBadge';
import {type HeroLayout} from './heroLayout';
import {HeroPicture} from './HeroPicture';
import {HeroTitle} from './HeroTitle';
import {isMoviePromotion} from './moviePromotion';
import {useHeroTurn} from './useHeroTurn';
import {useMoviePromotion} from './useMoviePromotion';

/** A lower hero has no room for a description. */
const DESCRIBED_FROM = 440;
const GOLD_TAG = '#FFAA1E';
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

type Props = {
  item: SeriesCard;
  /** In the list, from 0. */
  index: number;
  isActive: boolean;
  isRunning: boolean;
  layout: HeroLayout;
  squareMode: boolean;
  scrolled: SharedValue<number>;
  progress: SharedValue<number>;
  moveOn?: () => void;
  /** A press that ends a swipe opens nothing. */
  isSettled: () => boolean;
  testID: string;
};

/** One page of the hero. */
export function CarouselItem({
  item,
  index,
  isActive,
  isRunning,
  layout,
  squareMode,
  scrolled,
  progress,
  moveOn,
  isSettled,
  testID,
}: Props) {
  const {t} = useTranslation();
  const {isWide, height, pictureWidth} = layout;
  const styles = useStyles(createItemStyles, layout, squareMode, useHomeLook().isRefresh);
  const coverOpacity = useSharedValue(1);
  const isPromotion = isMoviePromotion(item);
  const {followWatching, openMoviePromotion} = useMoviePromotion(isActive && isPromotion);
  const turn = {item, isActive, isRunning, progress, coverOpacity, moveOn, onClipTime: followWatching};
  const {slot, isBuffering} = useHeroTurn(turn);

  const ground = getAmbientColor(item.coverBlurHash);
  const fade = [`${ground}00`, `${ground}D9`, ground];
  function open() {
    if (!isSettled()) return;
    if (isPromotion) openMoviePromotion();
    else
      openSeries({
        series: item,
        place: 'Banner',
        section: 'Home',
        index,
        aiSource: item.isAiRecommended ? 'main_screen_banner' : undefined,
      });
  }
  return (
    <View style={[styles.page, {backgroundColor: ground}]}>
      <View style={styles.picture}>
        <HeroPicture
          item={item}
          slot={slot}
          width={pictureWidth}
          height={height}
          scrolled={scrolled}
          coverOpacity={coverOpacity}
        />
        {isWide && (
          <GradientView
            colors={[ground, `${ground}B8`, `${ground}00`]}
            start={LEFT}
            end={RIGHT}
            style={styles.sideFade}
          />
        )}
      </View>
      <GradientView colors={['rgba(4, 4, 5, 0.7)', 'rgba(4, 4, 5, 0)']} style={styles.topFade} />
      <GradientView colors={fade} locations={[0, 0.62, 1]} style={styles.bottomFade} />
      <Pressable
        testID={testID}
        aria-label={item.name}
        role="button"
        tabIndex={-1}
        style={styles.press}
        onPress={open}
      />
      <View style={styles.details}>
        <View style={styles.texts}>
          {(item.isExclusive || item.isGoldExclusive) && <HeroExclusiveBadge />}
          <HeroTitle item={item} squareMode={squareMode} layout={layout} />
          <CarouselItemTags
            tags={item.tagTitles}
            squareMode={squareMode}
            isCentered={!isWide}
            secondTagColor={item.isGoldExclusive ? GOLD_TAG : undefined}
          />
          {isWide && height > DESCRIBED_FROM && item.description && (
            <CustomText
              text={removeTagsFromText(item.description)}
              type={EText.SubHeadRegular}
              color={theme.textSecondary}
              numberOfLines={3}
              addStyles={styles.description}
            />
          )}
        </View>
        <PressableScale
          testID="top_banner_play_btn"
          accessibilityLabel={t('watchNowV2')}
          focusEnabled={isActive}
          focusRingRadius={8}
          style={styles.playButton}
          onPress={open}
        >
          <PlayIconBanner width={20} color={theme.iconInverse} />
          <CustomText text={t('watchNowV2')} type={EText.TextBold} color={theme.textInverse} />
        </PressableScale>
      </View>
      {isBuffering && <Loader bgColor="transparent" />}
    </View>
  );
}
