import {type ComponentType, type Ref} from 'react';
import {PixelRatio, Text as PlainText, type TextProps as PlainTextProps} from 'react-native';
import {get as getViewConfig} from 'react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry';
import {NativeText as textView} from 'react-native/Libraries/Text/TextNativeComponent';

export type TextLine = {
  /** Of the last line: all the text that is left, also what an ellipsis hides. */
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
};

export type TextLayoutEvent = {nativeEvent: {lines: TextLine[]}};

export type TextProps = Omit<PlainTextProps, 'onTextLayout'> & {
  onTextLayout?: (event: TextLayoutEvent) => void;
  ref?: Ref<PlainText>;
};

const SizedText = PlainText as ComponentType<TextProps & {minimumFontSize?: number}>;

// Android heeds no `minimumFontScale` and would shrink texts until nobody can read them. It does know a smallest size,
// which React Native passes on only when it is listed.
getViewConfig(textView).validAttributes.minimumFontSize = true;

/** In the screen's own pixels. One for all: a longer text ends without an ellipsis, so it rather gets small than cut. */
const SMALLEST_SIZE = 8 * PixelRatio.get();

export const Text = (props: TextProps) => (
  <SizedText {...props} minimumFontSize={props.adjustsFontSizeToFit ? SMALLEST_SIZE : undefined} />
);
