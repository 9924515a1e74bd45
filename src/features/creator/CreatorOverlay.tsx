import {useAppSelector} from '#/core/store/hooks';
import {lazyModal} from '#/navigation/lazyScreen';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

const PremiereGuard = lazyModal(async () => (await import('./premiere/PremiereGuard')).PremiereGuard);

/** Takes no room from the start. */
export const CreatorOverlay = () => useAppSelector(selectorIsSplashScreenHidden) && <PremiereGuard />;
