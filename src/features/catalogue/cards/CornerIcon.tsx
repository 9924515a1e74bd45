import {StyleSheet, View} from 'react-native';

import {EarlyAccessIcon} from '#/assets/pictures/EarlyAccessIcon';
import {ExclusiveIcon} from '#/assets/pictures/ExclusiveIcon';
import {GoldExclusiveIcon} from '#/assets/pictures/GoldExclusiveIcon';
import {NewSeriesIcon} from '#/assets/pictures/NewSeriesIcon';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorOnboardingSeriesId} from '#/state/profile/userSelectors';
import {selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';
import {EBadgeSurface, EPosterBadge} from '#/ui/media/badgeRules';

import {isKelvoranChannelSeries} from '../series/isKelvoranChannelSeries';
import {type BadgedSeries, SeriesBadges} from './SeriesBadges';

const ICON_SHARE = 0.2;
const KELVORAN_BADGE = [EPosterBadge.Kelvoran];

const isNewBy = (serverTime: number | null, {newUntil}: BadgedSeries) =>
  Boolean(newUntil) && serverTime !== null && serverTime < Date.parse(newUntil!);

/** The most important fact of a series, as a picture in its poster's corner. */
export function CornerIcon({
  item,
  coverWidth,
  surface,
}: {
  item: BadgedSeries;
  coverWidth: number;
  surface?: EBadgeSurface;
}) {
  const isOwn = useAppSelector(state => selectorOnboardingSeriesId(state) === item.videoId);
  const isNew = useAppSelector((state: RootState) => isNewBy(selectorServerTimeStamp(state), item));
  const isGold = item.isGoldExclusive && !isOwn;
  const isSpecial = item.isPrePremiere || isGold || item.isExclusive;
  const isCreators = surface === EBadgeSurface.EarlyAccessSection && isKelvoranChannelSeries(item.videoId);
  if (isCreators && isSpecial) return <SeriesBadges item={item} surface={surface} badges={KELVORAN_BADGE} />;

  const Icon = item.isPrePremiere
    ? EarlyAccessIcon
    : isGold
      ? GoldExclusiveIcon
      : item.isExclusive
        ? ExclusiveIcon
        : isNew
          ? NewSeriesIcon
          : null;
  return (
    Icon && (
      <View style={styles.corner}>
        <Icon width={coverWidth * ICON_SHARE} />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  corner: {position: 'absolute', top: 0, right: 0, zIndex: 1, pointerEvents: 'none'},
});
