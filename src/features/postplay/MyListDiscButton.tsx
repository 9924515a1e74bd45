import {useTranslation} from 'react-i18next';

import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {useMyListToggle} from '#/features/library/myList/useMyListToggle';

import {CardGlassButton} from './cards/CardGlassButton';

type Props = {series: RecommendedSeries; place: string; onPress: () => void};

/** Puts a recommendation on My List, beside the large button that plays it. */
export function MyListDiscButton({series, place, onPress}: Props) {
  const {t} = useTranslation();
  const {isSaved, toggle} = useMyListToggle({videoId: series.videoId, seriesName: series.name, place});
  const Icon = isSaved ? SavedActiveIcon : SavedInactiveIcon;
  return (
    <CardGlassButton
      testID="post_play_my_list"
      accessibilityLabel={t('myList')}
      accessibilityState={{selected: isSaved}}
      size={48}
      onPress={() => {
        onPress();
        toggle();
      }}
    >
      <Icon width={24} />
    </CardGlassButton>
  );
}
