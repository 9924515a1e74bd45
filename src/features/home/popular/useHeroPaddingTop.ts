import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../frame/homeFrame';
import {useHomeLook} from '../frame/useHomeLook';

/** The full hero reaches up behind Home's header, and so does any that lies beside its texts. */
export function useHeroPaddingTop() {
  const contentTop = useStyles(getHomeContentTop, useSafeAreaInsets().top);
  const {isLandscape} = useDimensions();
  const {variant} = useHomeLook();
  const isPalette = variant === EMainScreenAbcVariant.C;
  return !isPalette && (isLandscape || variant === EMainScreenAbcVariant.A) ? 0 : contentTop;
}
