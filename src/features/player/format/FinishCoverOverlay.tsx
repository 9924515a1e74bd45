import {HorizontalFinishCover} from '#/features/playback/landscape/HorizontalFinishCover';

import {PlayerLoader} from '../loading/PlayerLoader';
import {type PlayerOverlayProps} from '../PlayerOverlay';

export const FinishCoverOverlay = ({series}: PlayerOverlayProps) => (
  <HorizontalFinishCover posterUrl={series.coverUrl} loader={<PlayerLoader bgColor="transparent" />} />
);
