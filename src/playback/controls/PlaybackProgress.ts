import {createSignal} from '#/platform/signal';

/** In seconds; the duration is 0 while unknown. */
export type Progress = {position: number; duration: number};

const START: Progress = {position: 0, duration: 0};

export class PlaybackProgress {
  private progress = START;
  private readonly changed = createSignal();

  readonly get = () => this.progress;
  readonly subscribe = (listener: () => void) => this.changed.subscribe(listener);

  set(progress: Partial<Progress>) {
    this.progress = {...this.progress, ...progress};
    this.changed.emit();
  }
}
