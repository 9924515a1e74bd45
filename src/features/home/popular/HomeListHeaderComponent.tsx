import {type SharedValue} from 'react-native-reanimated';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';

import {useHomeLook} from '../frame/useHomeLook';
import {NewCarousel} from '../hero/NewCarousel';
import {HomePalette} from '../palette/HomePalette';
import {useHeroPaddingTop} from './useHeroPaddingTop';

/** What stands above the sections. */
export function HomeListHeaderComponent({scrollY}: {scrollY: SharedValue<number>}) {
  const {variant} = useHomeLook();
  const paddingTop = useHeroPaddingTop();
  return variant === EMainScreenAbcVariant.C ? (
    <HomePalette paddingTop={paddingTop} />
  ) : (
    <NewCarousel scrollY={scrollY} paddingTop={paddingTop} squareMode={variant === EMainScreenAbcVariant.B} />
  );
}
