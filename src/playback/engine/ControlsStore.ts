/*
 * Keeps one snapshot of the controls and replaces it whole on each change. The new object is
 * stored before the signal goes out, so a listener that calls `get` reads the new state.
 */
import {createSignal} from '#/platform/signal';

import {type PlayerControlsState} from '../controls/PlayerControls';

const START: PlayerControlsState = {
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
};

/** What the cell draws; tells its listeners only of real changes. */
export class ControlsStore {
  private state = START;
  private readonly changed = createSignal();

  readonly get = () => this.state;
  readonly subscribe = (listener: () => void) => this.changed.subscribe(listener);

  show(shown: Partial<PlayerControlsState>) {
    const names = Object.keys(shown) as (keyof PlayerControlsState)[];
    // An empty object also ends here, because `every` holds for an empty list.
    if (names.every(name => Object.is(shown[name], this.state[name]))) return;
    this.state = {...this.state, ...shown};
    this.changed.emit();
  }
}
