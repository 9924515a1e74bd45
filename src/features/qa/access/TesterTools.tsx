import {Suspense, useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {lazyModal} from '#/navigation/lazyScreen';
import {selectorIsRemoteConfigInit, selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {
  selectorCheatsEnabled,
  selectorIsChooseTimeFlowShown,
  selectorIsTester,
} from '#/state/qa/cheatsSelectors';
import {setIsChooseTimeFlowShown, setUseServerTimeModalVisible} from '#/state/qa/cheatsSlice';

import {useIsCheatsAllowed} from './useIsCheatsAllowed';

const Cheats = lazyModal(async () => (await import('../menu/Cheats')).Cheats);
const CheatsVersionBanner = lazyModal(
  async () => (await import('./CheatsVersionBanner')).CheatsVersionBanner,
);

/** Nothing of it is loaded for anybody but testers. */
export function TesterTools() {
  const isMenuOn = useAppSelector(selectorCheatsEnabled);
  const isTester = useAppSelector(selectorIsTester);
  return (
    <Suspense fallback={null}>
      {isMenuOn && <MenuEntry />}
      {isTester && <CheatsVersionBanner />}
    </Suspense>
  );
}

/** A link turns the menu on for anybody; it is there for those who are allowed to use it. */
function MenuEntry() {
  const dispatch = useAppDispatch();
  const isAllowed = useIsCheatsAllowed();
  const isRefused = useAppSelector(
    state =>
      selectorIsRemoteConfigInit(state) &&
      (selectorUser(state) !== null || selectorIsSplashScreenHidden(state)) &&
      !isAllowed,
  );
  const isTimeAsked = useAppSelector(selectorIsChooseTimeFlowShown);

  // The start waits for a choice that nobody else will make.
  useEffect(() => {
    if (!isRefused || !isTimeAsked) return;
    dispatch(setUseServerTimeModalVisible(false));
    dispatch(setIsChooseTimeFlowShown(false));
  }, [dispatch, isRefused, isTimeAsked]);

  return isAllowed && <Cheats />;
}
