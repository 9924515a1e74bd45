import {Pressable, StyleSheet, View} from 'react-native';

import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {GradientView} from '#/ui/effects/GradientView';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {getPosterRadius} from '../kit/KelvoranPoster';
import {SlideDetails} from '../kit/SlideDetails';
import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {useKelvoranSeriesActions} from '../series/useKelvoranSeriesActions';

type Props = {
  series: SeriesCard;
  index: number;
  isActive: boolean;
  todayKey: string;
  width: number;
  height: number;
  /** It lies on its side, with the texts beside the picture. */
  isLow: boolean;
  testID: string;
  onPress: () => void;
};

export function BannerCard({series, index, isActive, todayKey, isLow, testID, onPress, ...size}: Props) {
  const place = KELVORAN_PLACE.banner;
  const actions = useKelvoranSeriesActions({series, place, section: 'banner', index, todayKey});
  const borderRadius = useStyles(getPosterRadius);
  const look = isLow ? lowStyles : styles;
  return (
    <View style={common.page}>
      <View style={size}>
        <Pressable testID={testID} role="button" aria-label={series.name} tabIndex={-1} onPress={onPress}>
          <ViewWithInnerBorder
            style={[common.card, size, {borderRadius}]}
            borderColor={theme.borderWhite10}
            borderRadius={borderRadius}
          >
            <PosterImage
              uri={series.clearCover || series.coverUrl}
              blurHash={series.coverBlurHash}
              style={look.picture}
            />
            <GradientView colors={SHADE} {...(isLow && BESIDE)} style={look.shade} />
          </ViewWithInnerBorder>
        </Pressable>
        <View style={look.details}>
          <SlideDetails series={series} actions={actions} place={place} isActive={isActive} />
        </View>
      </View>
    </View>
  );
}

const SHADE = [`${theme.bgPrimary}00`, `${theme.bgPrimary}CC`, theme.bgPrimary];
const BESIDE = {start: {x: 0.6, y: 0}, end: {x: 0.02, y: 0}};

const common = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', pointerEvents: 'box-none'},
  card: {overflow: 'hidden', backgroundColor: theme.bgPrimary},
});

const layer = {position: 'absolute', right: 0, bottom: 0} as const;

const styles = StyleSheet.create({
  picture: {...layer, top: 0, left: 0},
  shade: {...layer, left: 0, height: '60%', pointerEvents: 'none'},
  details: {...layer, bottom: 16, left: 0, pointerEvents: 'box-none'},
});

const lowStyles = StyleSheet.create({
  // The poster in its own proportions, from a little below its top: there are the faces.
  picture: {position: 'absolute', top: '-20%', right: 0, width: '42%', aspectRatio: 2 / 3},
  // Wider than the picture, whose edge would show as a line while it moves.
  shade: {...layer, top: 0, width: '43%', pointerEvents: 'none'},
  details: {position: 'absolute', top: 0, bottom: 0, left: 0, width: '62%', justifyContent: 'center'},
});
