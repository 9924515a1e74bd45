import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';

import {type HomeRow} from '../rows/HomeRow';
import {SectionHeader} from '../rows/SectionHeader';
import {SeriesHorizontalList} from '../rows/SeriesHorizontalList';
import {selectorAiSeriesSectionItems, selectorIsNextGenFlowActive} from './aiSeriesSelectors';

/** Series made with AI. */
export function AiSeriesRow({row}: {row: HomeRow}) {
  const {t} = useTranslation();
  const isNextGen = useAppSelector(selectorIsNextGenFlowActive);
  const originalTitle = isNextGen ? 'next_gen' : 'ai_series';
  return (
    <SeriesHorizontalList
      row={{...row, section: {...row.section, originalTitle}, testIdSectionPrefix: 'next_gen_book'}}
      header={<SectionHeader title={t(isNextGen ? 'nextGen' : 'newSeriesWorlds')} />}
      series={useAppSelector(selectorAiSeriesSectionItems)}
    />
  );
}
