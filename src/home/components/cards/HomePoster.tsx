import {type ReactNode} from 'react';
import {type ColorValue, type FocusEvent, StyleSheet, View} from 'react-native';

import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {type EBadgeSurface, type EPosterBadge} from '#/ui/media/posterBadges';

import {HOME_POSTER_BORDER_COLOR, useHomePosterBox} from './posterBox';
import {SeriesBadges} from './SeriesBadges';
import {type CardSeries} from './SeriesCard';

type Props = {
  item: CardSeries;
  onPress: () => void;
  onFocus?: (event: FocusEvent) => void;
  testID?: string;
  accessibilityLabel?: string;
  badgeSurface?: EBadgeSurface;
  /** Drawn as they are; without them the rules choose. */
  badges?: readonly EPosterBadge[];
  border?: {color?: ColorValue; width?: number};
  /** Drawn over the cover. */
  children?: ReactNode;
};

/** The poster of Home's refresh look. Its place has its size before the picture is there. */
export function HomePoster({
  item,
  onPress,
  onFocus,
  testID,
  accessibilityLabel = item.name,
  badgeSurface,
  badges,
  border,
  children,
}: Props) {
  const {width, height, borderRadius} = useHomePosterBox();
  return (
    <PressableScale
      accessible
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onPress}
      onFocus={onFocus}
      focusRingRadius={borderRadius}
      style={{width, height}}
    >
      <View style={[styles.box, {width, height, borderRadius}]}>
        <ViewWithInnerBorder
          borderColor={border?.color ?? HOME_POSTER_BORDER_COLOR}
          borderWidth={border?.width}
          borderRadius={borderRadius}
        >
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={{width, height}} />
          {children}
        </ViewWithInnerBorder>
        <SeriesBadges item={item} look="refresh" surface={badgeSurface} badges={badges} />
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({box: {overflow: 'hidden'}});
