import {StyleSheet, View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

import {CheatsTabScroll} from '../menu/CheatsTabScroll';
import {BlockstorePocSection} from '../restoreProbe/BlockstorePocSection';
import {CheatsRows} from '../rows/CheatsRows';
import {mainRows, viewerRows} from './mainRows';
import {TestCrashButton} from './TestCrashButton';

export function MainCheatsTab({onClose}: {onClose: () => void}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <CheatsTabScroll>
      <View style={[styles.viewer, {borderColor: theme.borderMainTertiary}]}>
        <CheatsRows rows={viewerRows} />
      </View>
      <CheatsRows rows={mainRows} onClose={onClose} />
      <BlockstorePocSection />
      <TestCrashButton />
    </CheatsTabScroll>
  );
}

const createStyles = () =>
  StyleSheet.create({viewer: {paddingBottom: verticalScale(12), borderBottomWidth: 1}});
