import {StyleSheet} from 'react-native';

/** Layout styles that many screens share. */
export const typography = StyleSheet.create({
  flexBetween: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  flexRowCenter: {flexDirection: 'row', alignItems: 'center'},
  flexEvenly: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly'},
  flexAround: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around'},
  flexCenter: {alignItems: 'center'},
  absoluteLayer: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  textTransformUppercase: {textTransform: 'uppercase'},
  textTransformLowercase: {textTransform: 'lowercase'},
  textTransformCapitalize: {textTransform: 'capitalize'},
  textAlignCenter: {textAlign: 'center'},
});
