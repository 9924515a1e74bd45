import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type EpisodePart, type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TagRecord} from '#/core/records/TagRecord';
import {createRequest} from '#/core/store/createRequest';
import {documentId, type FieldFilter} from '#/platform/documents/DocumentDatabase';
import {setMarketingSeriesRequest} from '#/state/home/mainScreenRequests';
import {selectorHomeScreenLang} from '#/state/home/mainScreenSelectors';

import {releasedFor} from './readSeries';

/** Puts the series that a campaign advertised on Home, in Home's language. */
export const setMarketingSeries = createRequest(
  setMarketingSeriesRequest,
  async ({series}, {getState}) => {
    const language = selectorHomeScreenLang(getState()) || 'en';
    const {name, coverUrl} = series.localization?.[language] ?? {};
    const [tags, episodeParts] = await Promise.all([
      readTagTitles(series, language),
      readEpisodeParts(series, language, releasedFor(getState())),
    ]);
    return {
      ...series,
      name: name || series.name,
      coverUrl: coverUrl || series.coverUrl,
      tags,
      episodeParts,
    };
  },
  {errorId: ErrorIds.seriesFetchGoldExclusiveSeriesFailed, retries: false},
);

/** Always two, for the two chips of a card. */
async function readTagTitles({tags = []}: SeriesRecord, language: string) {
  const tagIds = tags.slice(0, 2);
  const [first, second] = tagIds.length
    ? await FirestoreService.getDocumentsByIds<TagRecord>('tags', [
        {fieldPath: documentId, opStr: 'in', value: tagIds},
      ])
    : [];
  return [first?.title[language] ?? '', second?.title[language] ?? ''];
}

async function readEpisodeParts(
  {videoId, episodeParts = []}: SeriesRecord,
  language: string,
  filter: FieldFilter,
) {
  if (!episodeParts.length) return [];
  const episodes = await FirestoreService.getDocuments<EpisodeRecord>(`series/${videoId}/episodes`, [
    filter,
    {fieldPath: 'position', opStr: 'in', value: episodeParts.map(({position}) => position)},
  ]);
  return episodes.flatMap(({position, videoUrls}): EpisodePart[] => {
    const part = episodeParts.find(one => one.position === position);
    return part ? [{...part, videoUrl: videoUrls?.[language] ?? videoUrls?.en}] : [];
  });
}
