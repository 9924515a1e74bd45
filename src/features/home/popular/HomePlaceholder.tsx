import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsAllServicesInitialized, selectorNetworkAvailable} from '#/state/app/appSelectors';

import {CarouselSkeleton} from '../hero/CarouselSkeleton';
import {PaletteSkeleton} from '../palette/HomePalette';
import {HomeUnavailable} from './HomeUnavailable';
import {SectionsSkeleton} from './SectionsSkeleton';
import {useHeroPaddingTop} from './useHeroPaddingTop';

type Props = {abcVariant: EMainScreenAbcVariant; isRefresh: boolean};

const PATIENCE = 10_000;

/** Home before its first document is there: its shape at first, then why it doesn't come. */
export function HomePlaceholder({abcVariant, isRefresh}: Props) {
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const [isLate, setIsLate] = useState(false);
  const paddingTop = useHeroPaddingTop(abcVariant);
  useEffect(() => clock.after(PATIENCE, () => setIsLate(true)), []);

  if (!isOnline || isLate) return <HomeUnavailable isOnline={isOnline} />;
  // The splash still covers it.
  if (!isStarted) return null;
  return (
    <View style={styles.skeleton}>
      {abcVariant === EMainScreenAbcVariant.C ? (
        <PaletteSkeleton paddingTop={paddingTop} />
      ) : (
        <View style={{paddingTop}}>
          <CarouselSkeleton squareMode={abcVariant === EMainScreenAbcVariant.B} />
        </View>
      )}
      <SectionsSkeleton isRefresh={isRefresh} />
    </View>
  );
}

const styles = StyleSheet.create({skeleton: {flex: 1, overflow: 'hidden'}});
