import {BottomSheetBackdrop, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet';
import {type ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import {durations} from '#/ui/motion/motion';

import {ArrivalShield} from './ArrivalShield';
import {quietBackdrop} from './quietSheet';

type Props = BottomSheetBackdropProps &
  Pick<ComponentProps<typeof BottomSheetBackdrop>, 'opacity' | 'pressBehavior' | 'onPress'>;

/** While the sheet rises, a press beside it is the second half of the one that opened it. */
export const SheetBackdrop = (props: Props) => (
  <View style={styles.ground}>
    <BottomSheetBackdrop {...props} {...quietBackdrop} appearsOnIndex={0} disappearsOnIndex={-1} />
    <ArrivalShield isThere notice={durations.slow} />
  </View>
);

const styles = StyleSheet.create({ground: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'}});
