import {type Ref, useLayoutEffect, useRef, useState} from 'react';
import {type LayoutChangeEvent, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native';

import {assignRef} from './assignRef';
import {getBorderInsets, getPaddingBox} from './borderInsets';
import {getGradientBackgroundStyle} from './gradientBackgroundStyle';
import {
  type Box,
  getLinearGradientBackground,
  type GradientProps,
  isGradientSizeDependent,
} from './linearGradient';

type Props = ViewProps & GradientProps & {ref?: Ref<View>};

/** A view whose background is a linear gradient between two points, or along an angle. */
export function GradientView({
  colors,
  locations,
  start,
  end,
  useAngle,
  angle,
  angleCenter,
  style,
  onLayout,
  ref,
  ...viewProps
}: Props) {
  const gradient = {colors, locations, start, end, useAngle, angle, angleCenter};
  const isSizeDependent = isGradientSizeDependent(gradient);
  const flatStyle: ViewStyle = StyleSheet.flatten(style) ?? {};
  const view = useRef<View>(null);
  const [measured, setMeasured] = useState(() => getStyleSize(flatStyle));
  const isUnmeasured = isSizeDependent && !measured;

  // Before the first frame, so that a diagonal never shows with the unit box's angle. In a browser each look has the
  // page laid out: where there are many, their style names their size.
  useLayoutEffect(() => {
    if (!isUnmeasured) return;
    const {offsetWidth, offsetHeight} = view.current as unknown as {
      offsetWidth: number;
      offsetHeight: number;
    };
    setMeasured(box => getNextSize(box, offsetWidth, offsetHeight));
  }, [isUnmeasured]);

  function handleLayout(event: LayoutChangeEvent) {
    const {width, height} = event.nativeEvent.layout;
    setMeasured(box => getNextSize(box, width, height));
    onLayout?.(event);
  }

  const insets = getBorderInsets(flatStyle);
  const box = isSizeDependent ? getPaddingBox(measured, insets) : undefined;
  const image = getLinearGradientBackground(gradient, box);
  return (
    <View
      key={image ? 'gradient' : 'plain'}
      {...viewProps}
      ref={instance => {
        view.current = instance;
        assignRef(ref, instance);
      }}
      style={[style, image && getGradientBackgroundStyle(image, insets)]}
      onLayout={isSizeDependent ? handleLayout : onLayout}
    />
  );
}

/** Keeps the old record when the size is empty or the same, so that nothing is drawn again for it. */
export function getNextSize(previous: Box | undefined, width: number, height: number) {
  if (!(width > 0 && height > 0)) return previous;
  const isSame =
    previous && Math.abs(previous.width - width) < 0.000001 && Math.abs(previous.height - height) < 0.000001;
  return isSame ? previous : {width, height};
}

const getStyleSize = ({width, height}: ViewStyle): Box | undefined =>
  typeof width === 'number' && typeof height === 'number' ? {width, height} : undefined;
