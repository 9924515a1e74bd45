import {View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

const getSize = () => ({height: verticalScale(540)});

/** Keeps the rows below where they are until the channel's series come. */
export const SpotlightPlaceholder = () => <View style={useStyles(getSize)} />;
