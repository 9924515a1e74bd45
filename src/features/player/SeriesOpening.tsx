import {useEffect, useEffectEvent, useState} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {leavePlayer} from '#/features/playback/exit/leavePlayer';
import {clock} from '#/platform/clock/clock';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';

import {PlayerHeader} from './controls/PlayerHeader';
import {OpeningPoster} from './loading/OpeningPoster';
import {PlayerLoader} from './loading/PlayerLoader';
import {PlayerLoadError} from './loading/PlayerLoadError';

/** Most series are there sooner: they open without a loader. */
const LOADER_SHOWS_AFTER_MS = ONE_SECOND_IN_MS;

type Props = {
  /** What the viewer has pressed: its poster stands there meanwhile. */
  pressed: PlayableSeries;
  series: SeriesRecord;
  hasFailed: boolean;
  onRetry: () => void;
};

/** Until the episodes are read. */
export function SeriesOpening({pressed, series, hasFailed, onRetry}: Props) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => clock.after(LOADER_SHOWS_AFTER_MS, () => setIsSlow(true)), []);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const retryFailed = useEffectEvent(() => {
    if (hasFailed) onRetry();
  });
  useEffect(() => {
    if (isOnline) retryFailed();
  }, [isOnline]);
  if (hasFailed) {
    // With a connection it is the series that can't be had.
    const type = isOnline ? 'unknown' : 'network';
    return <PlayerLoadError type={type} onRetry={onRetry} onLeave={leavePlayer} />;
  }
  return (
    <>
      <OpeningPoster pressed={pressed} series={series} />
      {isSlow && <PlayerLoader bgColor="transparent" fadeIn hint={!isOnline} />}
      <PlayerHeader visible onBack={leavePlayer} />
    </>
  );
}
