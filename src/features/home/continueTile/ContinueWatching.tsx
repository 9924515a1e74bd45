import {useEffect, useEffectEvent, useState} from 'react';
import {type SharedValue} from 'react-native-reanimated';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {useAppSelector} from '#/core/store/hooks';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {openSeries} from '#/navigation/openSeries';

import {ContinueTile} from './ContinueTile';
import {selectContinueTileSeries} from './selectContinueTileSeries';
import {useTileTurn} from './useTileTurn';

const PLACE = 'Home';
const QUESTION = {place: PLACE, id: 'continue_watching_tile', option: 'play | skip', type: 'option'};

type Props = {scrollY: SharedValue<number>; isInTheWay: boolean};

/** Offers the series watched last, over the lower end of the sections. Skipped, it stays away until the next start. */
export function ContinueWatching({scrollY, isInTheWay}: Props) {
  const series = useAppSelector(selectContinueTileSeries);
  const [item] = useSeriesCards(series ? [series] : []);
  const [isSkipped, setIsSkipped] = useState(false);
  const {isVisible, isExpanded} = useTileTurn(scrollY, item !== undefined && !isSkipped, isInTheWay);
  const [wasShown, setWasShown] = useState(false);
  if (isVisible && !wasShown) setWasShown(true);
  const question = useQuestion(QUESTION);
  const handleShown = useEffectEvent(() => question.show());
  useEffect(() => {
    if (wasShown) handleShown();
  }, [wasShown]);
  if (!item || !wasShown) return null;

  const text = item.originalName || item.name;
  function navToPlayer() {
    question.answer({text, value: 'play'});
    openSeries({series: item!, place: 'continue_watching_tile', section: PLACE});
  }
  function skip() {
    question.answer({text, value: 'skip'});
    setIsSkipped(true);
  }
  return (
    <ContinueTile
      item={item}
      isVisible={isVisible}
      isExpanded={isExpanded}
      onPress={navToPlayer}
      onSkip={skip}
    />
  );
}
