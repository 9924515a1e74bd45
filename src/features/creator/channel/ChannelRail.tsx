import {type ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {type CardSource} from '#/features/catalogue/cards/SeriesCard';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {KelvoranSectionTitle} from '../kit/KelvoranSectionTitle';
import {type KelvoranPlace} from '../series/kelvoranPlaces';

export type RailProps = {series: readonly CardSource[]};

type Props = RailProps &
  Pick<ComponentProps<typeof CardRow>, 'size' | 'renderCard'> & {
    title: string;
    subtitle?: string;
    place: KelvoranPlace;
  };

/** A title over a row of the channel's cards. */
export function ChannelRail({title, subtitle, place, ...row}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.rail}>
      <KelvoranSectionTitle title={title} subtitle={subtitle} />
      <CardRow
        {...row}
        id={place}
        leadingInset={styles.inset.width}
        place={place}
        section="Home"
        testIDPrefix={place}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    rail: {gap: verticalScale(spacing.medium)},
    inset: {width: horizontalScale(spacing.screen)},
  });
