import {type StyleProp, type ViewStyle} from 'react-native';

import {type VideoPlayer} from './VideoPlayer';

export type PlayerViewProps = {
  player: VideoPlayer | null;
  /** "contain" shows the whole picture, "cover" fills the view. */
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
};
