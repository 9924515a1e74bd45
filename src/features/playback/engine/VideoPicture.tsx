import {useSyncExternalStore} from 'react';
import {type StyleProp, type ViewStyle} from 'react-native';

import {PlayerView} from '#/platform/video/PlayerView';

import {type VideoSlot} from './VideoSlot';

type Props = {slot: VideoSlot; fit?: 'contain' | 'cover'; style?: StyleProp<ViewStyle>};

/** What a slot shows. A new player draws this alone again, and not the cell round it. */
export const VideoPicture = ({slot, fit, style}: Props) => (
  <PlayerView player={useSyncExternalStore(slot.subscribe, slot.getShown)} fit={fit} style={style} />
);
