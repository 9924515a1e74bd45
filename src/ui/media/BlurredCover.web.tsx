import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';

import {BLACK_BLURHASH} from '#/core/scaling/layoutConstants';

import type {BlurredCoverProps} from './BlurredCover';
import {Picture} from './Picture';

/** Enlarged to a screen's width, so few pixels are as soft as the blur elsewhere. */
const WIDTH = 40;
const HEIGHT = 60;
const COARSE = 4;

/** A few pixels of the cover, enlarged: a browser without a graphics card takes a quarter of a second for a blur. */
export const BlurredCover = ({uri, blurHash, style}: BlurredCoverProps) => (
  <Picture blurHash={blurHash || BLACK_BLURHASH} fit="cover" blurRadius={0} style={[style, styles.box]}>
    {uri && <SoftCover key={uri} uri={uri} />}
  </Picture>
);

function SoftCover({uri}: {uri: string}) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    const cover = new Image();
    cover.src = uri;
    cover.onload = () => {
      const {current} = canvas;
      const context = current?.getContext('2d', {willReadFrequently: true});
      if (!context) return;
      context.drawImage(cover, 0, 0, WIDTH, HEIGHT);
      // Safari's canvas has no blur: the picture is made smaller still, and smoothed as it grows again.
      const [width, height] = [WIDTH / COARSE, HEIGHT / COARSE];
      context.drawImage(current!, 0, 0, width, height);
      context.drawImage(current!, 0, 0, width, height, 0, 0, WIDTH, HEIGHT);
    };
    return () => {
      cover.onload = null;
    };
  }, [uri]);
  return <canvas ref={canvas} width={WIDTH} height={HEIGHT} style={pixels} />;
}

const styles = StyleSheet.create({box: {overflow: 'hidden'}});
const pixels = {width: '100%', height: '100%', objectFit: 'cover'} as const;
