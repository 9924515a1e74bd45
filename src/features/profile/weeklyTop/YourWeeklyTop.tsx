import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';

import {ProfileSectionsYourWeeklyTopIcon} from '#/assets/icons/ProfileSectionsYourWeeklyTopIcon';
import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppSelector} from '#/core/store/hooks';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {openSeries} from '#/navigation/openSeries';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {selectorHomeScreenItemsBySectionId} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {carouselScrollTiming} from '#/ui/lists/carouselLayout';
import {FocusableCarousel} from '#/ui/lists/FocusableCarousel';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';
import {deckLayout, getDeckCardSize} from './deck';
import {LikesLine} from './LikesLine';
import {YourWeeklyTopCarouselItem} from './YourWeeklyTopCarouselItem';
import {YourWeeklyTopCarouselSkeleton} from './YourWeeklyTopCarouselSkeleton';

const TURN_MS = 4 * ONE_SECOND_IN_MS;

/** Home's top chart as a deck of cards that turns by itself. */
export function YourWeeklyTop() {
  const {t} = useTranslation();
  const section = useAppSelector(state => selectorHomeScreenItemsBySectionId(state, SECTION_IDS.chart));
  const items = useSeriesCards(section?.data);
  const count = section?.isLoading ? 0 : (section?.currentSize ?? 0);
  const {layoutBasis} = useDimensions();
  if (items?.length === 0) return null;
  return (
    <View>
      <ProfileSectionHeader
        title="yourWeeklyTop"
        description={count > 0 ? t('exploreSeriesPickedForYou', {0: count}) : ' '}
        icon={ProfileSectionsYourWeeklyTopIcon}
        testID="profile_section_weekly_top"
      />
      {items ? <Deck key={layoutBasis} items={items} /> : <YourWeeklyTopCarouselSkeleton />}
    </View>
  );
}

function Deck({items}: {items: SeriesCard[]}) {
  const count = items.length;
  const {effectiveWidth, contentWidthWithoutRail} = useDimensions();
  // Wide enough for the outer cards.
  const width = Math.min(contentWidthWithoutRail, effectiveWidth * 1.2);
  const card = useStyles(getDeckCardSize);
  const [currentIndex, setCurrentIndex] = useState(0);
  const isFocused = useFocusAfterTabTransition();
  const isTurning = useLoopsRun() && isFocused;

  const open = (index: number) =>
    items[index] && openSeries({series: items[index], place: 'Your Weekly Top', section: 'Me Tab', index});
  return (
    <View style={CENTRED}>
      <FocusableCarousel
        data={items}
        activeIndex={currentIndex}
        accessibilityLabel={items[currentIndex]?.name}
        keyExtractor={({videoId}) => videoId}
        loop={count >= AppConstants.MINIMUM_ITEMS_FOR_CAROUSEL_LOOP}
        renderWindowSize={7}
        animation={carouselScrollTiming(200)}
        itemAnimation={deckLayout(card.width)}
        style={{width, height: card.height}}
        onIndexChange={setCurrentIndex}
        onChoose={open}
        turnsEvery={isTurning ? (appLaunchParamsUtils.weeklyTopAutoScrollIntervalMs ?? TURN_MS) : undefined}
        renderItem={({item, index, relativeProgress, press}) => (
          <YourWeeklyTopCarouselItem
            item={item}
            index={index}
            position={relativeProgress}
            isActive={index === currentIndex}
            onPress={press}
          />
        )}
      />
      <LikesLine likes={items[currentIndex]?.likes} />
    </View>
  );
}

const CENTRED = {alignItems: 'center'} as const;
