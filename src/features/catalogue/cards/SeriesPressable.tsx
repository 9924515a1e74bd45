import {type ReactNode} from 'react';
import {type StyleProp, type ViewStyle} from 'react-native';

import {useNavigateToPlayer} from '#/navigation/useNavigateToPlayer';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {PressableScale} from '#/ui/controls/PressableScale';

import {type SeriesCardProps} from './SeriesCard';

type Props = SeriesCardProps & {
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
  testID,
  onFocus,
  borderRadius,
  style,
  children,
}: Props) {
  const {navigateToPlayer} = useNavigateToPlayer({item, place, index, section});
  function open() {
    hapticFeedbackLight();
    navigateToPlayer();
  }
  return (
    <PressableScale
      accessible
      accessibilityLabel={item.name}
      testID={testID}
      onPress={open}
      onFocus={onFocus}
      focusRingRadius={borderRadius}
      // A row would cut off what lies around its cards.
      focusRingOffset={0}
      style={style}
    >
      {children}
    </PressableScale>
  );
}
