import {StyleSheet, View} from 'react-native';

import {isPosterBadgesRedesignEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useNewContinuationSubtitle} from '#/features/catalogue/teaser/useNewContinuationSubtitle';
import {GradientView} from '#/ui/effects/GradientView';
import {EPosterBadge} from '#/ui/media/badgeRules';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {useSeriesPlace} from '../EpisodeLine';
import {HIGHLIGHT} from './highlight';

const PROGRESS = ['#2A0099', '#4500FF'];
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};
const NEW_BADGE = [EPosterBadge.New];

type Props = {series: SeriesCard; borderRadius: number};

/** The cover of a series that the viewer has begun, with how far they are. */
export function WatchedCover({series, borderRadius}: Props) {
  const styles = useStyles(createStyles, borderRadius);
  const {current, total} = useSeriesPlace(series);
  const isHighlighted = useNewContinuationSubtitle(series.videoId) !== null;
  return (
    <View style={styles.cover}>
      <PosterImage uri={series.coverUrl} blurHash={series.coverBlurHash} style={styles.picture} />
      {(isHighlighted || isPosterBadgesRedesignEnabled()) && (
        <SeriesBadges item={series} badges={isHighlighted ? NEW_BADGE : undefined} />
      )}
      <View style={styles.track}>
        {total !== undefined && (
          <GradientView
            colors={PROGRESS}
            start={LEFT}
            end={RIGHT}
            style={[styles.fill, {width: `${Math.min(100, (100 * current) / total)}%`}]}
          />
        )}
      </View>
      <View style={[styles.frame, isHighlighted && styles.highlight]} />
    </View>
  );
}

const createStyles = (borderRadius: number) => {
  const width = horizontalScale(104);
  const size = {width, height: 1.5 * width};
  return StyleSheet.create({
    cover: {...size, borderRadius, overflow: 'hidden'},
    picture: size,
    track: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: verticalScale(4),
      backgroundColor: 'rgba(255, 255, 255, 0.4)',
    },
    fill: {height: '100%'},
    frame: {
      ...StyleSheet.absoluteFill,
      borderRadius,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: 'rgba(255, 255, 255, 0.2)',
      pointerEvents: 'none',
    },
    highlight: {borderWidth: 1.5, borderColor: HIGHLIGHT},
  });
};
