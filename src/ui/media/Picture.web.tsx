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
          onLoad={({currentTarget: picture}) => {
            show(picture);
            onLoad?.({width: picture.naturalWidth, height: picture.naturalHeight});
          }}
          onError={() => onError?.({error: `Failed to load ${uri}`})}
        />
      )}
      {children}
    </View>
  );
}

const loaded = new Set<HTMLImageElement>();

/** Not by React, which is busy for long at the start: all pictures would fade in together, late. */
function show(picture: HTMLImageElement) {
  if (loaded.size === 0) requestAnimationFrame(showLoaded);
  loaded.add(picture);
}

function showLoaded() {
  const isCovered = !selectorIsSplashScreenHidden(getState());
  // All places first: each look at one after a change would have the page laid out again.
  const pictures = [...loaded].map(picture => ({picture, isSeen: !isCovered && isInWindow(picture)}));
  loaded.clear();
  for (const {picture, isSeen} of pictures) {
    // What fades takes a layer of its own, and has the page around it drawn anew.
    if (!isSeen) picture.style.transitionDuration = '0ms';
    picture.style.opacity = '1';
  }
}

function isInWindow(picture: HTMLImageElement) {
  const {top, bottom, left, right} = picture.getBoundingClientRect();
  return top < innerHeight && bottom > 0 && left < innerWidth && right > 0;
}
