import {StyleSheet, View} from 'react-native';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useAppSelector} from '#/core/store/hooks';
import {ListPlaceholder} from '#/features/catalogue/grid/ListPlaceholder';
import {selectorIsAllServicesInitialized} from '#/state/app/appSelectors';

import {useHomeLook} from '../frame/useHomeLook';
import {CarouselSkeleton} from '../hero/CarouselSkeleton';
import {PaletteSkeleton} from '../palette/HomePalette';
import {SectionsSkeleton} from './SectionsSkeleton';
import {useHeroPaddingTop} from './useHeroPaddingTop';

/** Home before its first document is there: its shape at first, then why it doesn't come. */
export function HomePlaceholder() {
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const {variant} = useHomeLook();
  const paddingTop = useHeroPaddingTop();
  return (
    <ListPlaceholder offlineText="homeOfflineText">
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

const styles = StyleSheet.create({skeleton: {flex: 1, overflow: 'hidden'}});
