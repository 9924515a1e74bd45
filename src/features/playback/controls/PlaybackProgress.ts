import {ObservableRecord} from './ObservableRecord';

/** In seconds; the duration is 0 while unknown. */
export type Progress = {position: number; duration: number};

export class PlaybackProgress extends ObservableRecord<Progress> {
  constructor() {
    super({position: 0, duration: 0});
  }
}
