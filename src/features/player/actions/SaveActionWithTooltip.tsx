import {useEffect, useRef} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsSaveTooltipVisible, selectorSaveTooltipWithOverlay} from '#/state/library/savedSelectors';
import {addSaveTooltipDismissedSeries, setSaveTooltipVisible} from '#/state/library/savedSlice';

import {SaveAction} from './SaveAction';
import {SaveSeriesTooltip} from './SaveSeriesTooltip';

const PLACE = 'player';
/** A save this soon after the tooltip counts as its doing. */
const TOOLTIP_WORKS_MS = 10_000;

type Props = {series: SeriesRecord; isInViewport: boolean};

export function SaveActionWithTooltip({series, isInViewport}: Props) {
  const dispatch = useAppDispatch();
  const {top} = useSafeAreaInsets();
  const isTooltipVisible = useAppSelector(selectorIsSaveTooltipVisible) && isInViewport;
  const withOverlay = useAppSelector(selectorSaveTooltipWithOverlay);
  const tooltipShownAt = useRef(-Infinity);
  useEffect(() => {
    if (isTooltipVisible) tooltipShownAt.current = clock.monotonicNow();
  }, [isTooltipVisible]);

  function closeTooltip() {
    dispatch(setSaveTooltipVisible({visible: false, withOverlay: false}));
    dispatch(addSaveTooltipDismissedSeries(series.videoId));
  }
  const isTooltipAtWork = () => clock.monotonicNow() - tooltipShownAt.current < TOOLTIP_WORKS_MS;
  return (
    <SaveSeriesTooltip isVisible={isTooltipVisible} withOverlay={withOverlay} onClose={closeTooltip}>
      <SaveAction
        series={series}
        source={PLACE}
        findPlace={() => (isTooltipAtWork() ? 'tooltip' : PLACE)}
        toastTopOffset={top}
      />
    </SaveSeriesTooltip>
  );
}
