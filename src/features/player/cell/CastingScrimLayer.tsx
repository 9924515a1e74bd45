import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsExternalPlaybackOwning} from '#/state/playback/playerSelectors';

import {CastingScrim} from './CastingScrim';
import {type CellLayerProps} from './CellLayer';

export function CastingScrimLayer({controls}: Pick<CellLayerProps, 'controls'>) {
  const {t} = useTranslation();
  const isCasting = useAppSelector(selectorIsExternalPlaybackOwning);
  const isPlaying = controls.isInViewport && !controls.isBuffering;
  return isCasting && <CastingScrim caption={isPlaying ? t('playingOnYourTv') : undefined} />;
}
