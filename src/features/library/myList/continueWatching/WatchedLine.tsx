import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useNewContinuationSubtitle} from '#/features/catalogue/teaser/useNewContinuationSubtitle';
import {CustomText} from '#/ui/text/CustomText';

import {EpisodeLine} from '../EpisodeLine';
import {HIGHLIGHT} from './highlight';

/** Where the viewer is, or what is new since. */
export function WatchedLine({series}: {series: SeriesCard}) {
  const news = useNewContinuationSubtitle(series.videoId);
  if (news === null) return <EpisodeLine series={series} />;
  return (
    <CustomText
      text={news}
      type={EText.CaptionMedium}
      color={HIGHLIGHT}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
    />
  );
}
