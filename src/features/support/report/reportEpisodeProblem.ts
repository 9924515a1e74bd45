import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';

type Problem = {
  series: SeriesRecord;
  video?: EpisodeRecord;
  place: string;
  /** Runs once when the report was sent. */
  callback?: () => void;
};

/** Lets the viewer say what is wrong with an episode. */
export const reportEpisodeProblem = (params: Problem) =>
  Navigation.navigate({routeName: Modal.REPORT_SCREEN, params});
