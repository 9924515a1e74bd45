import {useEffect, useEffectEvent} from 'react';
import {StyleSheet} from 'react-native';

import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {TILE_HEIGHT, TILE_SIDE} from './tileSizes';

/** Of a row's lower end, with its buttons and what stands below them. */
const BUTTONS_HEIGHT = 110;

/** In a row: tells while its buttons stand where the tile would lie over them. */
export function TileKeepsOff({onChange}: {onChange: (isInTheWay: boolean) => void}) {
  const {height} = useDimensions();
  const {horizontal: unit} = useLayoutScale();
  const below = useNavigationBarInset().bottomInset + TILE_SIDE;
  const tell = useEffectEvent(onChange);
  useEffect(() => () => tell(false), []);
  return (
    <VisibilitySensor
      threshold={{top: below + TILE_HEIGHT * unit - height, bottom: -below}}
      style={[styles.buttons, {height: BUTTONS_HEIGHT * unit}]}
      onChange={onChange}
    />
  );
}

const styles = StyleSheet.create({
  buttons: {position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none'},
});
