import {type ComponentType, type Ref} from 'react';
import {Text as NativeText, type TextProps as NativeTextProps} from 'react-native';

export type TextLine = {
  /** Of the last line: all the text that is left, also what an ellipsis hides. */
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
};

export type TextLayoutEvent = {nativeEvent: {lines: TextLine[]}};

export type TextProps = Omit<NativeTextProps, 'onTextLayout'> & {
  onTextLayout?: (event: TextLayoutEvent) => void;
  ref?: Ref<NativeText>;
};

export const Text = NativeText as ComponentType<TextProps>;
