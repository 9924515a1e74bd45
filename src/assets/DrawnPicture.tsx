import {useEffect, useRef} from 'react';
import {PixelRatio} from 'react-native';

type Props = {
  width: number;
  height: number;
  /** The drawing is this high, whatever the picture's size. */
  gridHeight: number;
  /** The same function until it draws something else. */
  draw: (context: CanvasRenderingContext2D) => void;
  label: string;
  marginVertical?: number;
};

const waiting: (() => void)[] = [];

/** One a frame: a list may be moving. */
function paintNext() {
  waiting.shift()?.();
  if (waiting.length > 0) requestAnimationFrame(paintNext);
}

/**
 * For the browser, drawn once, into pixels: for the first large outline among its shapes a browser without a graphics
 * card stops for a fifth of a second.
 */
export function DrawnPicture({width, height, gridHeight, draw, label, marginVertical}: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const density = PixelRatio.get();
  useEffect(() => {
    function paint() {
      const context = canvas.current?.getContext('2d', {willReadFrequently: true});
      if (!context) return;
      context.reset();
      context.scale((height * density) / gridHeight, (height * density) / gridHeight);
      draw(context);
    }
    // Letters need their font.
    void document.fonts.ready.then(() => {
      if (waiting.push(paint) === 1) requestAnimationFrame(paintNext);
    });
  }, [density, draw, gridHeight, height, width]);
  return (
    <canvas
      ref={canvas}
      width={Math.ceil(width * density)}
      height={Math.ceil(height * density)}
      role="img"
      aria-label={label}
      style={{position: 'relative', display: 'block', width, height, marginBlock: marginVertical}}
    />
  );
}
