import {useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {isKelvoranChannelSeries} from '#/features/catalogue/series/isKelvoranChannelSeries';
import {lazyModal} from '#/navigation/lazyScreen';
import {addLinkGuard, type LinkGuard} from '#/navigation/links/useDeepLinkPlayerRedirect';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

const PremiereGuard = lazyModal(async () => (await import('./premiere/PremiereGuard')).PremiereGuard);

/** A link to one of the creator's series may come before the premiere. */
const guardLink: LinkGuard = redirect =>
  isKelvoranChannelSeries(redirect.videoId)
    ? import('./premiere/leadToPremiere').then(
        ({leadToPremiere}) => leadToPremiere(redirect),
        () => false,
      )
    : undefined;

/** Takes no room from the start. */
export function CreatorOverlay() {
  useEffect(() => addLinkGuard(guardLink), []);
  return useAppSelector(selectorIsSplashScreenHidden) && <PremiereGuard />;
}
