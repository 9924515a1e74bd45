import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {selectorUser} from '#/state/profile/userSelectors';
import {useStyles} from '#/ui/styles/useStyles';

const VERSION = `v${deviceFacts.appVersion} (${deviceFacts.appBuild})`;

/** For automated tests, which read it by its test ids. To the eye it hardly shows. */
export function CheatsVersionBanner() {
  const userId = useAppSelector(selectorUser)?.userId;
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  return (
    <View style={styles.layer}>
      <View style={styles.box}>
        <Text style={styles.text} testID="test_app_version">
          {VERSION}
        </Text>
        <Text style={styles.text} testID="test_user_id">
          {userId ?? 'no user'}
        </Text>
      </View>
    </View>
  );
}

const createStyles = (safeTop: number) =>
  StyleSheet.create({
    layer: {
      position: 'absolute',
      top: safeTop + verticalScale(4),
      left: 0,
      right: 0,
      zIndex: 10_000,
      alignItems: 'center',
      pointerEvents: 'box-none',
    },
    box: {
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: '#E0E0E0',
      borderRadius: 2,
      backgroundColor: '#FFFFFF',
    },
    text: {color: '#000000', fontSize: 3, fontWeight: '400', lineHeight: 3.5},
  });
