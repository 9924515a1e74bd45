import {ObservableRecord} from '../controls/ObservableRecord';
import {type PlayerControlsState} from '../controls/PlayerControls';

/** What the cell draws. */
export class ControlsStore extends ObservableRecord<PlayerControlsState> {
  constructor() {
    super({
      paused: true,
      isTapNeeded: false,
      showControls: true,
      showPoster: true,
      posterUrl: '',
      subtitle: '',
      isBuffering: false,
      isSwitchingQuality: false,
      loaderStage: 'none',
      loadError: null,
    });
  }
}
