import type {Fields} from '../../documents/DocumentDatabase';
import {documentControls} from '../documents/localDocuments';
import {serverNow} from './functionServer';

export type Series = Fields & {id: string};

export const listOf = (value: unknown) => (Array.isArray(value) ? (value as unknown[]) : []);

export const countCommon = (one: unknown, other: unknown) =>
  listOf(one).filter(item => listOf(other).includes(item)).length;

const readAll = async (collection: string) =>
  [...(await documentControls.list(collection))].flatMap(([id, fields]) =>
    fields ? [{...fields, id} as Series] : [],
  );

export const readEpisodes = async (seriesId: string) =>
  (await readAll(`series/${seriesId}/episodes`)).filter(({status}) => status === 'prod');

/** The most liked first. */
export async function recommendable(withoutId?: unknown) {
  return (await readAll('series'))
    .filter(({id, status, seriesType, isRemoveContentApp, removeAiRecommendations, releaseDate}) => {
      const isOut =
        typeof releaseDate === 'string' && releaseDate !== '' && Date.parse(releaseDate) <= serverNow();
      const isSeries = status === 'prod' && seriesType !== 'Movie';
      return isSeries && isOut && !isRemoveContentApp && !removeAiRecommendations && id !== withoutId;
    })
    .sort((one, other) => Number(other.likes ?? 0) - Number(one.likes ?? 0));
}

export const withLocalization = (series: Series[]) =>
  Promise.all(
    series.map(async fields => ({
      ...fields,
      localization: Object.fromEntries(await documentControls.list(`series/${fields.id}/localization`)),
    })),
  );
