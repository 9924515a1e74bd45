import {type BottomSheetBackgroundProps} from '@gorhom/bottom-sheet';

import {GradientView} from '#/ui/effects/GradientView';

const NIGHT = ['#1B1455', '#09091E'];

export const NightBackground = ({style, pointerEvents}: BottomSheetBackgroundProps) => (
  <GradientView colors={NIGHT} style={style} pointerEvents={pointerEvents} />
);
