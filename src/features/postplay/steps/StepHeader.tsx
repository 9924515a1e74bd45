import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {BackButton} from '#/ui/controls/BackButton';
import {useStyles} from '#/ui/styles/useStyles';

import {SkipButton} from './SkipButton';

type Props = {
  testIDPrefix: string;
  /** Without steps no progress is shown. */
  stepsCount?: number;
  activeStep?: number;
  onBack: () => void;
  onSkip?: () => void;
};

export function StepHeader({testIDPrefix, stepsCount = 0, activeStep = 0, onBack, onSkip}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        <BackButton testID={`${testIDPrefix}_back`} onPress={onBack} />
      </View>
      <View style={styles.segments}>
        {Array.from({length: stepsCount}, (_, index) => (
          <View key={index} style={[styles.segment, index <= activeStep && styles.passed]} />
        ))}
      </View>
      <View style={[styles.side, styles.end]}>
        {onSkip && <SkipButton testID={`${testIDPrefix}_skip`} onPress={onSkip} />}
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    header: {
      height: verticalScale(56),
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      paddingHorizontal: horizontalScale(16),
    },
    // Both sides take the same room, so that the segments stand in the middle.
    side: {flex: 1, alignItems: 'flex-start'},
    end: {alignItems: 'flex-end'},
    segments: {flex: 1, maxWidth: horizontalScale(198), flexDirection: 'row', gap: horizontalScale(6)},
    segment: {flex: 1, height: 4, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.2)'},
    passed: {backgroundColor: theme.bgWhite},
  });
