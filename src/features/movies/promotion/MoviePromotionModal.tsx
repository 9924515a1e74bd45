import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {PromptModal} from '#/features/engagement/frame/PromptModal';
import {NewSeriesCloseButton} from '#/features/engagement/newSeries/NewSeriesCloseButton';
import {type LaunchModalProps} from '#/navigation/modals/LaunchModal';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';

import {incrementDailyShowCount} from './dailyShowCount';
import {PromotionCard} from './PromotionCard';
import {usePromoWatchedAnalytics} from './usePromoWatchedAnalytics';

const PLACE = 'modal';
const CAN_BE_CLOSED_AFTER_MS = 5 * ONE_SECOND_IN_MS;
const OPENS_PAGE_AFTER_MS = 50;

/** Shows a movie's trailer at the start of the app, and leads to its page. */
export function MoviePromotionModal({isOpen, onClose}: LaunchModalProps) {
  const promotion = isMoviePromotionEnabled();
  const {movieText, linkUrl} = promotion;
  const id = AppConstants.MOVIE_PROMOTION_ANALYTICS_ID;
  const videoDurationRef = useRef(0);
  const currentPlaybackTimeRef = useRef(0);
  const [canSkip, setCanSkip] = useState(false);
  const {trackPromoWatched} = usePromoWatchedAnalytics({
    place: PLACE,
    id,
    videoDurationRef,
    currentPlaybackTimeRef,
    isActive: isOpen,
  });
  const question = useQuestion({place: PLACE, text: movieText, id, type: 'option'});

  const report = useEffectEvent(() => {
    incrementDailyShowCount('modalShown');
    question.show({option: 'play / skip'});
  });
  useEffect(() => {
    if (!isOpen) return;
    report();
    const cancel = clock.after(CAN_BE_CLOSED_AFTER_MS, () => setCanSkip(true));
    return () => {
      cancel();
      setCanSkip(false);
    };
  }, [isOpen]);

  function answer(option: 'play' | 'skip') {
    onClose();
    trackPromoWatched();
    question.answer({option, value: option});
  }
  const skip = () => canSkip && answer('skip');
  function play() {
    answer('play');
    clock.after(OPENS_PAGE_AFTER_MS, () =>
      Navigation.navigate({routeName: Modal.WEB_VIEW_SCREEN, params: {uri: linkUrl, title: movieText}}),
    );
  }
  return (
    <PromptModal title={movieText} isOpen={isOpen} testID="movie_promotion_modal" onBack={skip}>
      <PromotionCard
        promotion={promotion}
        onPlay={play}
        onTime={(seconds, end) => {
          currentPlaybackTimeRef.current = seconds;
          videoDurationRef.current = end;
        }}
      />
      {/* It fades in where it will stand. */}
      <FocusBlockView
        blocked={!canSkip}
        style={{opacity: canSkip ? 1 : 0, pointerEvents: canSkip ? 'auto' : 'none'}}
      >
        <NewSeriesCloseButton isTimerReadyToStart={canSkip} onClose={skip} />
      </FocusBlockView>
    </PromptModal>
  );
}
