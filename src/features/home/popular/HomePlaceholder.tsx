import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsAllServicesInitialized, selectorNetworkAvailable} from '#/state/app/appSelectors';

import {useHomeLook} from '../frame/useHomeLook';
import {CarouselSkeleton} from '../hero/CarouselSkeleton';
import {PaletteSkeleton} from '../palette/HomePalette';
import {HomeUnavailable} from './HomeUnavailable';
import {SectionsSkeleton} from './SectionsSkeleton';
import {useHeroPaddingTop} from './useHeroPaddingTop';

const PATIENCE = 10_000;

/** Home before its first document is there: its shape at first, then why it doesn't come. */
export function HomePlaceholder() {
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const [isLate, setIsLate] = useState(false);
  const {variant} = useHomeLook();
  const paddingTop = useHeroPaddingTop();
  useEffect(() => clock.after(PATIENCE, () => setIsLate(true)), []);

  if (!isOnline || isLate) return <HomeUnavailable isOnline={isOnline} />;
  // The splash still covers it.
  if (!isStarted) return null;
  return (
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
  );
}

const styles = StyleSheet.create({skeleton: {flex: 1, overflow: 'hidden'}});
