import {useEffect} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {videoEngine} from '#/platform/video/engine';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

import {createVideoSource} from './createVideoSource';
import {resolveVideoSource} from './resolveVideoSource';
import {selectSourceSettings} from './SourceSettings';

type Options = {
  /** Those to be played first come first. */
  data?: readonly EpisodeRecord[];
  allowPreload?: boolean;
  /** Prefers the plain copy, as the player does while the vendor's is avoided. */
  avoidByteCdn?: boolean;
};

/** Loads what is likely to play next. What no longer is stops loading. */
export function useBytePreload({data, allowPreload = true, avoidByteCdn = false}: Options) {
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const settings = useAppSelector(selectSourceSettings);

  useEffect(() => {
    if (!isEngineReady || !allowPreload || data?.length === 0) return;
    videoEngine.enableEngineStrategy('preload', 'smallVideo');
    const override = avoidByteCdn ? settings : null;
    const sources = (data ?? [])
      .map(episode => resolveVideoSource(episode, settings, override))
      .filter(({videoUrl}) => videoUrl)
      .map(({videoUrl, vid}) => createVideoSource(videoEngine, videoUrl, vid));
    if (sources.length > 0) videoEngine.setStrategySources(sources);
  }, [isEngineReady, allowPreload, data, avoidByteCdn, settings]);
}
