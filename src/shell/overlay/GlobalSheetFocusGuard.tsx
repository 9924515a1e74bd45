import {type ViewProps} from 'react-native';

import {useAppSelector} from '#/core/store/hooks';
import {
  selectorIsForceStartCurtainUp,
  selectorIsLoadingModalVisible,
  selectorIsSplashScreenHidden,
} from '#/state/app/appSelectors';
import {
  selectorIsGlobalSheetPresented,
  selectorIsGlobalWindowModalPresented,
} from '#/state/app/modalsSelectors';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';

/** Keeps keyboards and screen readers out of the screens while something of the whole app covers them. */
export function GlobalSheetFocusGuard(viewProps: ViewProps) {
  const isHidden = useAppSelector(
    state =>
      !selectorIsSplashScreenHidden(state) ||
      selectorIsLoadingModalVisible(state) ||
      selectorIsForceStartCurtainUp(state),
  );
  const isCovered = useAppSelector(
    state => selectorIsGlobalSheetPresented(state) || selectorIsGlobalWindowModalPresented(state),
  );
  return (
    <FocusBlockView
      {...viewProps}
      blocked={isHidden || isCovered}
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
    />
  );
}
