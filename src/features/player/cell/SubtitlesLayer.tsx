import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';

import {type CellLayerProps} from './CellLayer';

export const SubtitlesLayer = ({cell: {video}, controls, footerHeight}: CellLayerProps) => (
  <BytePlayerSubtitles
    video={video}
    subtitle={controls.showPoster ? '' : controls.subtitle}
    showControls={controls.showControls}
    footerHeight={footerHeight}
  />
);
