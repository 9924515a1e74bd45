import {useAppSelector} from '#/core/store/hooks';
import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';

import {useControlsFrame} from '../controls/useControlsFrame';
import {type CellLayerProps} from './CellLayer';

type Props = CellLayerProps & {
  /** There are no actions beside them. */
  isPlain?: boolean;
};

export function SubtitlesLayer({cell: {video}, controls, footerHeight, isPlain = false}: Props) {
  // A line would shine through what covers the player.
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  const {side, besideActions} = useControlsFrame(video);
  return (
    <BytePlayerSubtitles
      video={video}
      subtitle={controls.showPoster || isCovered ? '' : controls.subtitle}
      showControls={controls.showControls}
      footerHeight={footerHeight}
      // As wide as beside the actions: a line that breaks anew is read anew.
      side={isPlain ? side : besideActions}
    />
  );
}
