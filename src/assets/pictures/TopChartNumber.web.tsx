/*
 * Draws the rank on a canvas context, with the same props, colours and measures as the SVG
 * component.
 */
import {DrawnPicture} from '../DrawnPicture';
import type {TopChartNumberProps} from './TopChartNumber';

const SIZE = 122;
const BASELINE = 92;

export const TopChartNumber = ({rank, width, height, isLight = false}: TopChartNumberProps) => (
  <DrawnPicture
    width={width}
    height={height}
    gridHeight={100}
    label={`${rank}`}
    draw={context => {
      // Canvas gradients take grid coordinates, not the text's own box, so the span is worked out
      // from the baseline: 92 - 115.9 = -23.9 down to 92 + 30.5 = 122.5.
      const light = context.createLinearGradient(0, BASELINE - 0.95 * SIZE, 0, BASELINE + 0.25 * SIZE);
      light.addColorStop(0, isLight ? '#FFFFFF' : 'rgba(255, 255, 255, 0.9)');
      light.addColorStop(1, isLight ? '#A7A3FF' : 'rgba(78, 69, 255, 0.6)');
      Object.assign(context, {
        font: `${SIZE}px AlbertSans-ExtraBold`,
        letterSpacing: '-8px',
        textAlign: 'center',
        lineWidth: 2.5,
        fillStyle: isLight ? light : '#040405',
        strokeStyle: light,
      });
      const middle = ((width / height) * 100) / 2;
      context.fillText(`${rank}`, middle, BASELINE);
      // Stroked after the fill, which would otherwise cover the inner half of the line.
      if (!isLight) context.strokeText(`${rank}`, middle, BASELINE);
    }}
  />
);
