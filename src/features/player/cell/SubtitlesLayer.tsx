import {useAppSelector} from '#/core/store/hooks';
import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';

import {type CellLayerProps} from './CellLayer';

export function SubtitlesLayer({cell: {video}, controls, footerHeight}: CellLayerProps) {
  // A line would shine through what covers the player.
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  return (
    <BytePlayerSubtitles
      video={video}
      subtitle={controls.showPoster || isCovered ? '' : controls.subtitle}
      showControls={controls.showControls}
      footerHeight={footerHeight}
    />
  );
}
