import {useEffect, useState} from 'react';
import {type SharedValue} from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppSelector} from '#/core/store/hooks';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {openSeries} from '#/navigation/openSeries';

import {ContinueTile} from './ContinueTile';
import {selectContinueTileSeries} from './selectContinueTileSeries';
import {useTileTurn} from './useTileTurn';

const PLACE = 'Home';
const QUESTION = {place: PLACE, id: 'continue_watching_tile', option: 'play | skip', type: 'option'};

const log = (
  name: 'question_shown' | 'question_answered',
  details?: {text: string; value: 'play' | 'skip'},
) => AnalyticsModule.getInstance().logEvent(name, {...QUESTION, ...details});

type Props = {scrollY: SharedValue<number>; isInTheWay: boolean};

/** Offers the series watched last, over the lower end of the sections. Skipped, it stays away until the next start. */
export function ContinueWatching({scrollY, isInTheWay}: Props) {
  const series = useAppSelector(selectContinueTileSeries);
  const [item] = useSeriesCards(series ? [series] : []);
  const [isSkipped, setIsSkipped] = useState(false);
  const {isVisible, isExpanded} = useTileTurn(scrollY, item !== undefined && !isSkipped, isInTheWay);
  const [wasShown, setWasShown] = useState(false);
  if (isVisible && !wasShown) setWasShown(true);
  useEffect(() => {
    if (wasShown) log('question_shown');
  }, [wasShown]);
  if (!item || !wasShown) return null;

  const text = item.originalName || item.name;
  function navToPlayer() {
    log('question_answered', {text, value: 'play'});
    openSeries({series: item!, place: 'continue_watching_tile', section: PLACE});
  }
  function skip() {
    log('question_answered', {text, value: 'skip'});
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
