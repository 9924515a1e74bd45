import {useEffect, useState} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {videoEngine} from '#/platform/video/engine';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

import {createVideoSource} from './createVideoSource';
import {resolveVideoSource} from './resolveVideoSource';
import {selectSourceSettings} from './SourceSettings';

type Options = {
  /** Those to be played first come first. */
  data: readonly EpisodeRecord[];
  allowPreload?: boolean;
  /** Prefers the plain copy, as the player does while the vendor's is avoided. */
  avoidByteCdn?: boolean;
};

/** The engine has one list for the whole app: who asked last has it. */
let owner: object | undefined;

/** Loads what is likely to play next. What no longer is stops loading. */
export function useBytePreload({data, allowPreload = true, avoidByteCdn = false}: Options) {
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const settings = useAppSelector(selectSourceSettings);
  const isAllowed = isEngineReady && allowPreload;
  const [self] = useState({});

  useEffect(() => {
    if (!isAllowed) return;
    const sources = data
      .map(episode => resolveVideoSource(episode, settings, {avoidByteCdn}).copies[0])
      .filter(copy => copy !== undefined)
      .map(createVideoSource);
    owner = self;
    videoEngine.preload(sources);
  }, [isAllowed, data, avoidByteCdn, settings, self]);
  useEffect(() => {
    if (!isAllowed) return undefined;
    return () => {
      if (owner === self) videoEngine.preload([]);
    };
  }, [isAllowed, self]);
}
