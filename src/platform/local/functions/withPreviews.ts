import type {Fields} from '../../documents/DocumentDatabase';
import {documentControls} from '../documents/localDocuments';
import {listOf, readEpisodes, type Series} from './catalogue';

const SHOWN_TAGS = 2;

async function findClip(seriesId: string, position: unknown, withCreatives: boolean) {
  const promo = withCreatives ? await documentControls.get(`explorePromoVideos/${seriesId}`) : null;
  const [creative] = listOf(promo?.promoVideos) as Fields[];
  if (creative) return {...creative, isPromo: true};
  const episodes = await readEpisodes(seriesId);
  const at = (wanted: unknown) => episodes.find(episode => episode.position === wanted);
  return at(position) ?? at(1);
}

/** With the clip that previews each series, and the tags shown with it. Series without any clip are left out. */
export async function withPreviews(
  series: Series[],
  withCreatives: boolean,
  positions: ReadonlyMap<string, unknown> = new Map(),
) {
  const complete = await Promise.all(
    series.map(async one => {
      const tagIds = listOf(one.tags).slice(0, SHOWN_TAGS);
      const tags = await Promise.all(
        tagIds.map(async id => ({id: String(id), ...(await documentControls.get(`tags/${id}`))})),
      );
      const episodeToPlay = await findClip(one.id, positions.get(one.id), withCreatives);
      return {...one, tagsDetailed: tags, episodeToPlay};
    }),
  );
  return complete.filter(({episodeToPlay}) => episodeToPlay);
}
