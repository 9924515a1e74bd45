/*
 * Shows a "coming" screen under the name of the series that the route asks for.
 */
import {useTranslation} from 'react-i18next';

import {ComingScreen} from '#/app/navigation/tabs/ComingScreen';
import {PlayIcon} from '#/assets/icons/PlayIcon';
import {selectorSeriesById} from '#/catalogue/state/seriesSelectors';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {useAppSelector} from '#/core/store/hooks';

export function ByteSeriesScreen({route}: {route: {params: PlayerRouteParams}}) {
  const {t} = useTranslation();
  const {series} = route.params;
  // The name in the store wins; the one from the route serves until the series is there, and an
  // empty title if neither has one.
  const name = useAppSelector(state => selectorSeriesById(state, series.videoId)?.name) ?? series.name ?? '';
  return (
    <ComingScreen isPushed Icon={PlayIcon} title={name} text={t('playerComing')} testID="player_screen" />
  );
}
