import {type ComponentType} from 'react';
import {type LayoutChangeEvent} from 'react-native';

import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';

export type CellLayerProps = {
  cell: EpisodeCell;
  controls: PlayerControls;
  /** Of the band at the bottom; 0 until it was laid out for the first time. */
  footerHeight: number;
  onFooterLayout: (event: LayoutChangeEvent) => void;
  /** The controls stay up a while longer. */
  resetControlsTimer: () => void;
};

/** Something that lies over an episode's picture. It places itself within the cell. */
export type CellLayer = {name: string; Layer: ComponentType<CellLayerProps>};
