import {View} from 'react-native';

import {type EpisodeCell} from '#/playback/controls/EpisodeCell';

import {BytePlayer} from '../cell/BytePlayer';
import {pageSnap} from './pagingProps';

/** The compiler keeps the cell as it is while all of this stays the same: a swipe draws no other cell again. */
export const EpisodePage = ({height, ...cell}: EpisodeCell & {height: number}) => (
  <View style={[pageSnap, {position: 'absolute', width: '100%', top: cell.index * height, height}]}>
    <BytePlayer {...cell} />
  </View>
);
