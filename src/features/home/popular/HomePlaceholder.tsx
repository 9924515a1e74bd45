import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useAppSelector} from '#/core/store/hooks';
import {ListPlaceholder} from '#/features/catalogue/grid/ListPlaceholder';
import {clock} from '#/platform/clock/clock';
import {
  selectorIsAllServicesInitialized,
  selectorIsSplashScreenHidden,
  selectorNetworkAvailable,
} from '#/state/app/appSelectors';

import {useHomeLook} from '../frame/useHomeLook';
import {CarouselSkeleton} from '../hero/CarouselSkeleton';
import {PaletteSkeleton} from '../palette/HomePalette';
import {SectionsSkeleton} from './SectionsSkeleton';
import {useHeroPaddingTop} from './useHeroPaddingTop';

/** Until then the notice of a missing network comes up, and covers Home. */
const NOTICE_COVERS_AFTER_MS = 1500;

/** Home before its first document is there: its shape at first, then why it doesn't come. */
export function HomePlaceholder() {
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const {variant} = useHomeLook();
  const paddingTop = useHeroPaddingTop();
  const hasNoticeCome = useHasNoticeCome();
  return (
    <ListPlaceholder offlineText="homeOfflineText" isOfflineTold={!hasNoticeCome}>
      {/* Until then the splash still covers it. */}
      {isStarted && (
        <View style={styles.skeleton}>
          {variant === EMainScreenAbcVariant.C ? (
            <PaletteSkeleton paddingTop={paddingTop} />
          ) : (
            <View style={{paddingTop}}>
              <CarouselSkeleton squareMode={variant === EMainScreenAbcVariant.B} />
            </View>
          )}
          <SectionsSkeleton />
        </View>
      )}
    </ListPlaceholder>
  );
}

function useHasNoticeCome() {
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const isNoticeDue = useAppSelector(selectorIsSplashScreenHidden) && !isOnline;
  const [hasCome, setHasCome] = useState(false);
  if (hasCome && !isNoticeDue) setHasCome(false);
  useEffect(
    () => (isNoticeDue ? clock.after(NOTICE_COVERS_AFTER_MS, () => setHasCome(true)) : undefined),
    [isNoticeDue],
  );
  return hasCome;
}

const styles = StyleSheet.create({skeleton: {flex: 1, overflow: 'hidden'}});
