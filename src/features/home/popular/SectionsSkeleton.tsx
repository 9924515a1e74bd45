import {StyleSheet, View} from 'react-native';

import {EListType} from '#/core/constants/enumerations/EListType';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {CardRowSkeleton} from '#/features/catalogue/rows/CardRowSkeleton';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

import {useRowLook} from '../rows/useRowLook';

const ROWS = [0, 1];

/** Two sections that are on their way, as high as they will be. */
export function SectionsSkeleton() {
  const {size, leadingInset} = useRowLook(EListType.LIST);
  const styles = useStyles(createStyles, leadingInset);
  // Above each row of cards the title takes 16 + 20 + 10 = 46 units before scaling. The list is
  // fixed, so its numbers can serve as keys.
  return ROWS.map(row => (
    <View key={row}>
      <SkeletonLoader style={styles.title} />
      <CardRowSkeleton size={size} leadingInset={leadingInset} isStill={false} />
    </View>
  ));
}

const createStyles = (inset: number) =>
  StyleSheet.create({
    title: {
      width: horizontalScale(160),
      height: verticalScale(20),
      marginTop: verticalScale(16),
      marginBottom: verticalScale(10),
      marginLeft: inset,
    },
  });
