import {type TextStyle} from 'react-native';

/** Keeps texts readable on any picture. */
export const textShadow: TextStyle = {
  textShadowColor: 'rgba(0, 0, 0, 0.9)',
  textShadowOffset: {width: 0, height: 1},
  textShadowRadius: 3,
};
