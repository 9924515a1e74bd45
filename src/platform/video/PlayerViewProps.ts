import {type StyleProp, type ViewStyle} from 'react-native';

export type PlayerViewProps = {
  /** What `initPlayer` finds the view by. */
  viewId: string;
  style?: StyleProp<ViewStyle>;
  /** From now on a player can be made for the view. */
  onLoad?(): void;
};
