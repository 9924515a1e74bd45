import {useState} from 'react';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {readPopularSeries} from '#/features/catalogue/series/readPopularSeries';
import {selectTagTitles} from '#/features/catalogue/tags/tagTitles';
import {selectorGenreTags} from '#/features/catalogue/tags/visibleTags';
import {selectorLanguage} from '#/state/language/languageSelectors';

const TAGS = 8;
const POSTERS = 5;

/** What the viewer can name as their taste. The posters come a little later. */
export function useTastePoints() {
  const titles = useAppSelector(selectTagTitles);
  const tags = useAppSelector(selectorGenreTags).slice(0, TAGS);
  const language = useAppSelector(selectorLanguage);
  const [posters, setPosters] = useState<SeriesRecord[]>();
  usePageRequest(
    () => (posters ? null : `onboarding posters ${language}`),
    () => async () => {
      // Asked for again as long as the question is there.
      setPosters(await readPopularSeries(language, POSTERS).catch(() => undefined));
    },
  );
  return {
    tags: tags.flatMap(({tagId, tagSlug}) => {
      const title = titles.get(tagId);
      return title ? [{value: tagId, key: tagSlug, title}] : [];
    }),
    posters: posters?.map(({videoId, name, clearCover, coverUrl}) => ({
      value: videoId,
      key: name,
      posterUrl: clearCover || coverUrl,
    })),
  };
}
