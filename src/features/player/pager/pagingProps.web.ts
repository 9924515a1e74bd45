import {type ScrollViewProps, type ViewStyle} from 'react-native';

const listSnap = {scrollSnapType: 'y mandatory', overscrollBehavior: 'contain'};

export const pagingProps: ScrollViewProps = {style: listSnap as ViewStyle};
