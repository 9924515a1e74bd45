import {useAppSelector} from '#/core/store/hooks';
import {selectorIsExternalPlaybackOwning} from '#/state/playback/playerSelectors';

import {CastingScrim} from './CastingScrim';
import {type CellLayerProps} from './CellLayer';

export function CastingScrimLayer({controls}: CellLayerProps) {
  const isCasting = useAppSelector(selectorIsExternalPlaybackOwning);
  return isCasting && <CastingScrim showCaption={controls.isInViewport && !controls.isBuffering} />;
}
