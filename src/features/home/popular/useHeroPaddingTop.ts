import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../frame/homeFrame';

/** The full hero reaches up behind Home's header, and so does any that lies beside its texts. */
export function useHeroPaddingTop(abcVariant: EMainScreenAbcVariant) {
  const contentTop = useStyles(getHomeContentTop, useSafeAreaInsets().top);
  const {isLandscape} = useDimensions();
  const isPalette = abcVariant === EMainScreenAbcVariant.C;
  return !isPalette && (isLandscape || abcVariant === EMainScreenAbcVariant.A) ? 0 : contentTop;
}
