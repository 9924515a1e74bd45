import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {openSeries} from '#/navigation/openSeries';
import {PressableScale} from '#/ui/controls/PressableScale';

import {type SeriesCardProps} from './SeriesCardProps';

type Props = SeriesCardProps & {
  /** What events call the place when the recommendation service picked the series. */
  aiSource?: string;
  fromSearch?: boolean;
  fromAttributionLink?: boolean;
  /** In a list of which several are chosen: whether this one is, and what a press does in place of opening it. */
  isSelected?: boolean;
  onPress?: () => void;
  /** The card's corner radius. */
  borderRadius: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What a card is drawn in: a press opens its series. */
export function SeriesPressable({
  item,
  place,
  index,
  section,
  aiSource = 'main_screen_popular',
  fromSearch,
  fromAttributionLink,
  isSelected,
  testID,
  onFocus,
  borderRadius,
  style,
  children,
  onPress,
}: Props) {
  const [isHovered, setIsHovered] = useState(false);
  const open = () =>
    openSeries({
      series: item,
      place,
      index,
      section,
      aiSource: item.isAiRecommended ? aiSource : undefined,
      fromSearch,
      fromAttributionLink,
    });
  return (
    <PressableScale
      accessible
      accessibilityRole={isSelected === undefined ? 'button' : 'checkbox'}
      accessibilityState={{checked: isSelected}}
      accessibilityLabel={item.name}
      testID={testID}
      onPress={onPress ?? open}
      onFocus={onFocus}
      focusRingRadius={borderRadius}
      // A row would cut off what lies around its cards.
      focusRingOffset={0}
      style={style}
      hoverOpacity={1}
      onHoverChange={setIsHovered}
    >
      {children}
      {isHovered && <View style={[styles.light, {borderRadius}]} />}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  // A mouse lights the card up, where others fade.
  light: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.1)', pointerEvents: 'none'},
});
