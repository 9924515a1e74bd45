import {useAppSelector} from '#/core/store/hooks';
import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';

import {useControlsFrame} from '../controls/useControlsFrame';
import {type CellLayerProps} from './CellLayer';

export function SubtitlesLayer({cell: {video}, controls, footerHeight}: CellLayerProps) {
  // A line would shine through what covers the player.
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  const {side, besideActions} = useControlsFrame(video);
  return (
    <BytePlayerSubtitles
      video={video}
      subtitle={controls.showPoster || isCovered ? '' : controls.subtitle}
      showControls={controls.showControls}
      footerHeight={footerHeight}
      sides={{left: side, right: controls.showControls ? besideActions : side}}
    />
  );
}
