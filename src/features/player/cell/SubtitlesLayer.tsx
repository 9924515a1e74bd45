import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useAppSelector} from '#/core/store/hooks';
import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';

import {SEEK_BAR_ROOM} from '../controls/getControlsFrame';
import {useControlsFrame} from '../controls/useControlsFrame';
import {type CellLayerProps} from './CellLayer';

type Props = CellLayerProps & {
  /** There are no actions beside them. */
  isPlain?: boolean;
};

export function SubtitlesLayer({cell: {video}, controls, footerHeight, isPlain = false}: Props) {
  // A line would shine through what covers the player.
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  const {bottom} = useSafeAreaInsets();
  const {side, besideActions, roomBeside} = useControlsFrame(video);
  return (
    <BytePlayerSubtitles
      video={video}
      subtitle={controls.showPoster || isCovered ? '' : controls.subtitle}
      showControls={controls.showControls}
      footerHeight={roomBeside ? bottom + SEEK_BAR_ROOM : footerHeight}
      // As wide as beside the actions: a line that breaks anew is read anew.
      side={roomBeside ? (2 / 3) * roomBeside : isPlain ? side : besideActions}
    />
  );
}
