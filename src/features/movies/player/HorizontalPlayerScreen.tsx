import {useTranslation} from 'react-i18next';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useAppSelector} from '#/core/store/hooks';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {ComingScreen} from '#/ui/screens/ComingScreen';

export function HorizontalPlayerScreen({route}: {route: {params: PlayerRouteParams}}) {
  const {t} = useTranslation();
  const {series} = route.params;
  const name = useAppSelector(state => selectorSeriesById(state, series.videoId)?.name) ?? series.name ?? '';
  return (
    <ComingScreen
      isPushed
      Icon={PlayIcon}
      title={name}
      text={t('moviePlayerComing')}
      testID="movie_player_screen"
    />
  );
}
