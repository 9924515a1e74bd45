import {DrawnPicture} from '../DrawnPicture';
import {KELVORAN_LETTERS, LETTER_WIDTH} from './kelvoranLetters';
import type {KelvoranLogoProps} from './KelvoranLogo';

export const KelvoranLogo = ({
  width = 404,
  height = 113,
  marginVertical,
  color = '#FFFFFF',
}: KelvoranLogoProps) => (
  <DrawnPicture
    width={width}
    height={height}
    gridHeight={113}
    marginVertical={marginVertical}
    label="Kelvoran Studios"
    draw={context => {
      const lines = {lineWidth: LETTER_WIDTH, lineCap: 'round', lineJoin: 'round', strokeStyle: color};
      Object.assign(context, lines);
      for (const letters of KELVORAN_LETTERS) context.stroke(new Path2D(letters));
    }}
  />
);
