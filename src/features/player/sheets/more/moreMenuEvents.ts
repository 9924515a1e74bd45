import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type FORMAT_QUESTION_ID, FORMAT_QUESTION_PLACE} from '#/features/playback/rules/formatQuestion';

export const MORE_PLACE = FORMAT_QUESTION_PLACE;

type Question =
  | typeof FORMAT_QUESTION_ID
  | 'player_more'
  | 'quality'
  | 'player_speed'
  | 'player_audio'
  | 'player_subtitles';
type Fields = Readonly<Record<string, string | undefined>>;

/** The option is the one that holds so far. */
export const logMoreQuestion = (id: Question, fields: Fields) =>
  AnalyticsModule.getInstance().logEvent('question_shown', {
    place: MORE_PLACE,
    id,
    ...fields,
  });

export const logMoreAnswer = (id: Question, fields: Fields) =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: MORE_PLACE,
    id,
    ...fields,
  });
