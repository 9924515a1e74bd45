import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {addStyles?: StyleProp<ViewStyle>; addTopPadding?: boolean};

const COLORS = ['#D8E3FF', '#FFFFFF'];
const getHeight = () => verticalScale(56);

/** The pale band behind the top of the light legal pages. */
export function PrivacyHeaderGradient({addStyles, addTopPadding = false}: Props) {
  const {top} = useSafeAreaInsets();
  const height = useStyles(getHeight) + (addTopPadding ? top : 0);
  return <GradientView colors={COLORS} style={[styles.band, {height}, addStyles]} />;
}

const styles = StyleSheet.create({band: {position: 'absolute', top: 0, left: 0, right: 0}});
