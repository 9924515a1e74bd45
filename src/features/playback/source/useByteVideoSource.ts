import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';

import {resolveVideoSource, type SourceOverride} from './resolveVideoSource';
import {selectSourceSettings} from './SourceSettings';

export const useByteVideoSource = (
  episode: EpisodeRecord,
  nextEpisode?: EpisodeRecord,
  override?: SourceOverride | null,
) => resolveVideoSource(episode, useAppSelector(selectSourceSettings), override, nextEpisode);
