import {type SharedValue} from 'react-native-reanimated';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {type SectionData} from '#/core/records/SectionData';

import {NewCarousel} from '../hero/NewCarousel';
import {HomePalette} from '../palette/HomePalette';
import {useHeroPaddingTop} from './useHeroPaddingTop';

type Props = {
  abcVariant: EMainScreenAbcVariant;
  /** The section "banner". */
  bannerData: SectionData;
  scrollY: SharedValue<number>;
  isRefresh: boolean;
};

/** What stands above the sections. */
export function HomeListHeaderComponent({abcVariant, bannerData, scrollY, isRefresh}: Props) {
  const paddingTop = useHeroPaddingTop(abcVariant);
  return abcVariant === EMainScreenAbcVariant.C ? (
    <HomePalette data={bannerData} paddingTop={paddingTop} />
  ) : (
    <NewCarousel
      data={bannerData}
      scrollY={scrollY}
      paddingTop={paddingTop}
      squareMode={abcVariant === EMainScreenAbcVariant.B}
      isRefresh={isRefresh}
    />
  );
}
