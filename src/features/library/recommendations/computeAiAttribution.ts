import {type AiSeriesAttribution} from '#/core/records/AiSeriesAttribution';

/** A list of the service's series, with the token of the answer that it came in. */
type AiAnswer = {series: readonly {videoId: string}[]; token: string | null};

const sources = {
  main_screen_banner: 'main_screen',
  main_screen_popular: 'main_screen',
  exit: 'exit',
  finish: 'exit',
} as const;

/** The answer to which a viewing counts, by the place the series was opened from. */
export function computeAiAttribution(
  seriesId: string,
  aiSource: string | undefined,
  answers: Record<AiSeriesAttribution['source'], AiAnswer>,
): AiSeriesAttribution | null {
  const source = new Map(Object.entries(sources)).get(aiSource ?? '');
  if (!source) return null;
  const {series, token} = answers[source];
  return token && series.some(({videoId}) => videoId === seriesId) ? {token, source} : null;
}
