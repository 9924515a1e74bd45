import {useImperativeHandle, useLayoutEffect, useRef} from 'react';
import {StyleSheet, Text as NativeText, type TextProps as NativeTextProps} from 'react-native';

import type {TextProps} from './Text';
import {fitText, forgetText} from './textFitter';

const DEFAULT_FONT_SIZE = 14;
const CLIPPED = {textOverflow: 'clip'};
const BALANCED = {textWrap: 'balance'};

/** Adds the line reports and the shrinking that the browser lacks. Other texts pay nothing for it. */
export const Text = (props: TextProps) =>
  props.onTextLayout || props.adjustsFontSizeToFit ? (
    <FittedText {...props} />
  ) : (
    <NativeText {...drawnProps(props)} />
  );

function FittedText(props: TextProps) {
  const {ref, style, numberOfLines, adjustsFontSizeToFit = false, minimumFontScale, onTextLayout} = props;
  const text = useRef<NativeText>(null);
  useImperativeHandle(ref, () => text.current!);

  // On every draw: nested texts may have changed too.
  useLayoutEffect(() =>
    fitText({
      element: text.current as unknown as HTMLElement,
      fontSize: StyleSheet.flatten(style)?.fontSize ?? DEFAULT_FONT_SIZE,
      numberOfLines,
      shrinks: adjustsFontSizeToFit,
      minimumFontScale,
      onLines: onTextLayout && (lines => onTextLayout({nativeEvent: {lines}})),
    }),
  );
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    return () => forgetText(element);
  }, []);

  return <NativeText {...drawnProps(props)} ref={text} />;
}

const drawnProps = (props: TextProps) => {
  const {ellipsizeMode, textBreakStrategy, android_hyphenationFrequency: hyphenation, style} = props;
  if (ellipsizeMode !== 'clip' && textBreakStrategy !== 'balanced' && !hyphenation)
    return props as NativeTextProps;
  const own = [
    ellipsizeMode === 'clip' && CLIPPED,
    textBreakStrategy === 'balanced' && BALANCED,
    hyphenation && {hyphens: hyphenation === 'none' ? 'manual' : 'auto'},
  ];
  return {...props, style: [style, own]} as NativeTextProps;
};
