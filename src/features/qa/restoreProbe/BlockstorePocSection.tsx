import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CheatsModalButton} from '../rows/CheatsModalButton';
import {restoreSteps} from './restoreSteps';

const HINT =
  'Store keys → uninstall → reinstall → Check. Needs device Backup ON (Android 13+: Google One backup).';

/** Checks on a real device whether its account would come back after a reinstall. */
export function BlockstorePocSection() {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const [result, setResult] = useState('idle');
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);

  async function run(step: () => Promise<string>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    setResult(await step().catch(error => `crashed: ${String(error)}`));
    setIsBusy(false);
    isRunning.current = false;
  }
  return (
    <View style={styles.section}>
      <CustomText
        text="Blockstore — reinstall uid recovery"
        type={EText.Title4Bold}
        color={theme.textPrimary}
      />
      <CustomText text={HINT} type={EText.CaptionRegular} color={theme.textSecondary} />
      <CustomText
        text={`Result: ${isBusy ? '…working' : result}`}
        type={EText.TextMedium}
        color={theme.textPrimary}
        testID="cheats_restore_result"
      />
      {restoreSteps.map(({id, label, run: step}) => (
        <CheatsModalButton
          key={id}
          text={label}
          testID={`cheats_restore_${id}`}
          onPress={() => void run(step)}
        />
      ))}
    </View>
  );
}

const createStyles = () => StyleSheet.create({section: {gap: verticalScale(12)}});
