import {StyleSheet, View, type ViewStyle} from 'react-native';

import {getState} from '#/core/store/appStore';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {durations} from '#/ui/motion/motion';

import {getBlurHashPicture} from './getBlurHashPicture.web';
import type {PictureProps} from './Picture';

/** A list of covers pays for every element: the picture library takes four for each. */
export function Picture({
  uri,
  blurHash,
  fit,
  above = 0.5,
  isUrgent,
  fade = durations.quick,
  blurRadius,
  style,
  pictureStyle,
  onLoad,
  onError,
  testID,
  children,
}: PictureProps) {
  const placeholder = blurHash && getBlurHashPicture(blurHash);
  return (
    <View
      style={[
        style,
        placeholder && ({backgroundImage: `url(${placeholder.uri})`, backgroundSize: 'cover'} as ViewStyle),
      ]}
      testID={testID}
    >
      {uri && (
        <img
          key={uri}
          src={uri}
          alt=""
          loading={isUrgent ? 'eager' : 'lazy'}
          fetchPriority={isUrgent ? 'high' : 'auto'}
          draggable={false}
          style={{
            width: '100%',
            height: '100%',
            ...(StyleSheet.flatten(pictureStyle) as object),
            objectFit: fit,
            objectPosition: `50% ${100 * above}%`,
            filter: blurRadius > 0 ? `blur(${blurRadius}px)` : undefined,
            opacity: fade > 0 ? 0 : 1,
            transition: `opacity ${fade}ms`,
          }}
          onLoad={({currentTarget: {style: shown, naturalWidth, naturalHeight}}) => {
            // Not by React, which is busy for long at the start: all pictures would fade in together, late.
            shown.opacity = '1';
            if (!selectorIsSplashScreenHidden(getState())) shown.transitionDuration = '0ms';
            onLoad({width: naturalWidth, height: naturalHeight});
          }}
          onError={() => onError?.({error: `Failed to load ${uri}`})}
        />
      )}
      {children}
    </View>
  );
}
