import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';

import {resolveVideoSource} from './resolveVideoSource';
import {selectSourceSettings} from './SourceSettings';

export const useByteVideoSource = (episode: EpisodeRecord, nextEpisode?: EpisodeRecord) =>
  resolveVideoSource(episode, useAppSelector(selectSourceSettings), {nextEpisode});
