import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {watchExternalRoute} from '#/features/playback/external/watchExternalRoute';

import {CastingScrim} from '../cell/CastingScrim';
import {type CellLayerProps} from '../cell/CellLayer';

/** Tells, with the controls, why the television that is there shows nothing of a download. */
export function TelevisionNoticeLayer({controls}: CellLayerProps) {
  const {t} = useTranslation();
  const [hasTelevision, setHasTelevision] = useState(false);
  useEffect(() => watchExternalRoute(setHasTelevision), []);
  return (
    hasTelevision && controls.showControls && <CastingScrim caption={t('airplayDownloadsOnPhoneOnly')} />
  );
}
