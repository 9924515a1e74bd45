import {useTranslation} from 'react-i18next';
import {View} from 'react-native';

import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsNewSeriesById, selectorIsTrendingSeriesById} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {useStyles} from '#/ui/styles/useStyles';

import {BADGE_LARGE_SCALE, BADGE_LARGE_SIDE_SCALE} from './badgePalette';
import {type BadgeFacts, type EPosterBadge, getPosterBadges} from './badgeRules';
import {createStyles} from './badgeStyles';
import {type BadgeLook, type BadgeSize, PosterBadge} from './PosterBadge';

type Props = Pick<
  BadgeFacts,
  'isExclusive' | 'isGoldExclusive' | 'isPrePremiere' | 'isKelvoran' | 'surface'
> & {
  videoId?: string;
  /** The languages in which the series has a dubbed copy. */
  byteVideoLangs?: readonly string[];
  size?: BadgeSize;
  look?: BadgeLook;
  /** Drawn as they are; without them the rules choose. */
  badges?: readonly EPosterBadge[];
};

/** The small labels in a poster's top right corner. */
export function PosterBadges({
  videoId = '',
  byteVideoLangs,
  size = 'regular',
  look = 'default',
  badges,
  ...facts
}: Props) {
  const language = useAppSelector(selectorLanguage);
  const isNew = useAppSelector(state => selectorIsNewSeriesById(state, videoId));
  const isTrending = useAppSelector(state => selectorIsTrendingSeriesById(state, videoId));

  const isDubbed = language !== ELanguage.English && byteVideoLangs?.includes(language);
  const shown = badges ?? getPosterBadges({...facts, isDubbed, isNew, isTrending});
  // Most posters have none, and pay for nothing else.
  return shown.length > 0 && <BadgeColumn badges={shown} videoId={videoId} size={size} look={look} />;
}

type ColumnProps = {badges: readonly EPosterBadge[]; videoId: string; size: BadgeSize; look: BadgeLook};

function BadgeColumn({badges, videoId, size, look}: ColumnProps) {
  const {t} = useTranslation();
  const isLarge = size === 'large';
  const styles = useStyles(
    createStyles,
    isLarge ? BADGE_LARGE_SCALE : 1,
    isLarge ? BADGE_LARGE_SIDE_SCALE : 1,
  );
  const texts = {
    dubbed: t('dubbedBadge'),
    earlyAccess: t('universalOfferEarlyAccessTitle'),
    new: t('newTab'),
    trending: t('trendingTag'),
    exclusive: t('exclusiveTag'),
    kelvoran: '',
  };
  return (
    <View style={[styles.wrapper, look === 'refresh' && {right: 0}]}>
      {badges.map((badge, index) => (
        <PosterBadge
          key={badge}
          badge={badge}
          text={texts[badge]}
          isFirst={index === 0}
          size={size}
          look={look}
          testID={`poster_badge_${badge}_${videoId}`}
        />
      ))}
    </View>
  );
}
