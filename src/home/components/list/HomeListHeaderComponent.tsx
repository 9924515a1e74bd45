/*
 * Chooses what heads the Popular list by test variant: C gets the palette, the others get the
 * carousel. Only variant A gives the carousel no top padding and no square mode.
 */
import {type SharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {type SectionData} from '#/core/records/SectionData';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../frame/homeFrame';
import {NewCarousel} from '../hero/NewCarousel';
import {HomePalette} from '../palette/HomePalette';

type Props = {
  abcVariant: EMainScreenAbcVariant;
  /** The section "banner". */
  bannerData: SectionData;
  /**
   * Reaches the carousel only, as does `isRefresh`; variant C uses neither.
   */
  scrollY: SharedValue<number>;
  isRefresh: boolean;
};

/** What stands above the sections. The full hero reaches up behind Home's header, the others begin below it. */
export function HomeListHeaderComponent({abcVariant, bannerData, scrollY, isRefresh}: Props) {
  // Read before the variant is checked, as hooks must run in the same order on each render.
  const contentTop = useStyles(getHomeContentTop, useSafeAreaInsets().top);
  if (abcVariant === EMainScreenAbcVariant.C)
    return <HomePalette data={bannerData} paddingTop={contentTop} />;
  const isFull = abcVariant === EMainScreenAbcVariant.A;
  return (
    <NewCarousel
      data={bannerData}
      scrollY={scrollY}
      paddingTop={isFull ? 0 : contentTop}
      squareMode={!isFull}
      isRefresh={isRefresh}
    />
  );
}
